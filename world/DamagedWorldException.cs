namespace Tessary.World;

/// <summary>The saved world cannot be read.</summary>
/// <param name="copyFrom">When the latest undamaged copy of the world was made; null if there is none.</param>
public sealed class DamagedWorldException(string message, DateTimeOffset? copyFrom, Exception cause) : IOException(message, cause)
{
    public DateTimeOffset? CopyFrom => copyFrom;
}
