using System.Runtime.CompilerServices;

namespace Tessary.Client.Core.Content.Serialization;

/// <summary>
/// Reads serialized data from start to end. This class is no stream, as virtual calls for each byte would take most of the time.
/// </summary>
public sealed class SerializedBytes(byte[] bytes, int length)
{
    private int place;

    public int Left => length - place;

    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    public byte ReadByte() => place < length ? bytes[place++] : throw new EndOfStreamException();

    /// <summary>Skips the next byte if it is zero, and returns whether it was.</summary>
    public bool PassZero()
    {
        if (place >= length || bytes[place] != 0)
            return false;
        place++;
        return true;
    }

    /// <summary>Returns the next bytes without copying them.</summary>
    public ReadOnlySpan<byte> Read(int count)
    {
        if (count > Left)
            throw new EndOfStreamException();
        place += count;
        return bytes.AsSpan(place - count, count);
    }
}
