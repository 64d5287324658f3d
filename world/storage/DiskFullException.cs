namespace Tessary.World.Storage;

/// <summary>
/// The disk was too full to save the changes of a request. The request has had no effect, and can be sent again.
/// </summary>
internal sealed class DiskFullException(Exception cause) : RefusalException(
    "The disk is full", "There is no room left to save your city in. Free some space on the disk, then go on.", cause: cause);
