namespace Tessary.World;

/// <summary>The world could not keep what a request changed. Nothing of it has happened, and it can be sent again.</summary>
public sealed class DiskFullException(Exception cause) : Exception("There is no room left to save the world in.", cause);
