import androidx.core.content.FileProvider

/** A class of its own, since a manifest names each provider's class only once. */
class ChatFiles : FileProvider()
