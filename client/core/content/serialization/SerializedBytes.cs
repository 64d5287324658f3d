using System.Runtime.CompilerServices;

namespace Tessary.Client.Core.Content.Serialization;

/// <summary>
/// What a serializer wrote, read from start to end. It is no stream: virtual calls for each byte would take longest of all.
/// </summary>
public sealed class SerializedBytes(byte[] bytes, int length)
{
    private int place;

    public int Left => length - place;

    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    public byte ReadByte() => place < length ? bytes[place++] : throw new EndOfStreamException();

    /// <summary>Goes on by one byte if that is zero.</summary>
    public bool PassZero()
    {
        if (place >= length || bytes[place] != 0)
            return false;
        place++;
        return true;
    }

    /// <summary>The next bytes in place, not copied.</summary>
    public ReadOnlySpan<byte> Read(int count)
    {
        if (count > Left)
            throw new EndOfStreamException();
        place += count;
        return bytes.AsSpan(place - count, count);
    }
}
