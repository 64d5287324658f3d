namespace Tessary.World.Storage;

/// <summary>The world could not keep what a request changed. Nothing of it has happened, and it can be sent again.</summary>
internal sealed class DiskFullException(Exception cause) : RefusalException(
    "The disk is full", "There is no room left to save your city in. Free some space on the disk, then go on.", cause: cause);
