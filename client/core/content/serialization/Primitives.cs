using System.Buffers;
using System.Runtime.CompilerServices;
using System.Text;
using Tessary.Client.Core.Api.Json;

namespace Tessary.Client.Core.Content.Serialization;

/// <summary>
/// The encodings. A varint holds seven bits a byte, lowest first, with the top bit set on all but the last; zigzag folds the
/// sign into the lowest bit. Lengths are written plus one, which leaves 0 for null.
/// </summary>
public static class Primitives
{
    private const int AnyLength = 256;

    private static readonly UTF8Encoding StrictUtf8 = new(encoderShouldEmitUTF8Identifier: false, throwOnInvalidBytes: true);

    public static uint EncodeZigZag32(int n) => (uint)((n << 1) ^ (n >> 31));

    public static ulong EncodeZigZag64(long n) => (ulong)((n << 1) ^ (n >> 63));

    public static int DecodeZigZag32(uint n) => (int)(n >> 1) ^ -(int)(n & 1);

    public static long DecodeZigZag64(ulong n) => (long)(n >> 1) ^ -(long)(n & 1);

    public static void WriteVarint32(Stream stream, uint value) => WriteVarint64(stream, value);

    public static void WriteVarint64(Stream stream, ulong value)
    {
        for (; value >= 0x80; value >>= 7)
            stream.WriteByte((byte)(value | 0x80));
        stream.WriteByte((byte)value);
    }

    public static uint ReadVarint32(Stream stream) => (uint)ReadVarint(stream, 32);

    public static ulong ReadVarint64(Stream stream) => ReadVarint(stream, 64);

    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    public static byte ReadByte(Stream stream) =>
        stream.ReadByte() is >= 0 and var value ? (byte)value : throw new EndOfStreamException();

    public static void WriteLength(Stream stream, int? length) => WriteVarint32(stream, (uint?)length + 1 ?? 0);

    /// <summary>A count of things that take at least a byte each, and so cannot exceed what is left.</summary>
    public static int? ReadLength(Stream stream)
    {
        var stored = ReadVarint32(stream);
        if (stored == 0)
            return null;
        // Looking what is left would take longer than reading most texts.
        var limit = stored <= AnyLength ? AnyLength
            : stream.CanSeek ? Math.Min(stream.Length - stream.Position, Array.MaxLength) : Array.MaxLength;
        return stored - 1 <= limit ? (int)(stored - 1) : throw new EndOfStreamException();
    }

    public static void WriteBytes(Stream stream, byte[]? value)
    {
        WriteLength(stream, value?.Length);
        stream.Write(value);
    }

    public static byte[]? ReadBytes(Stream stream) => ReadLength(stream) is { } length ? Take(stream, length) : null;

    public static void WriteText(Stream stream, string? value)
    {
        int? length = value is null ? null : StrictUtf8.GetByteCount(value);
        WriteLength(stream, length);
        if (value is not { Length: > 0 })
            return;
        WriteVarint32(stream, (uint)value.Length);
        var bytes = ArrayPool<byte>.Shared.Rent(length!.Value);
        stream.Write(bytes, 0, StrictUtf8.GetBytes(value, bytes));
        ArrayPool<byte>.Shared.Return(bytes);
    }

    public static string? ReadText(Stream stream)
    {
        if (ReadLength(stream) is not { } length)
            return null;
        if (length == 0)
            return "";
        ReadVarint32(stream);
        var bytes = length <= 256 ? stackalloc byte[length] : new byte[length];
        stream.ReadExactly(bytes);
        return KnownTexts.Find(bytes) ?? KnownTexts.Keep(bytes, StrictUtf8.GetString(bytes));
    }

    public static void WriteDecimal(Stream stream, decimal value)
    {
        var bits = decimal.GetBits(value);
        WriteVarint64(stream, (uint)bits[0] | ((ulong)(uint)bits[1] << 32));
        WriteVarint32(stream, (uint)bits[2]);
        WriteVarint32(stream, ((uint)value.Scale << 1) | (decimal.IsNegative(value) ? 1u : 0));
    }

    public static decimal ReadDecimal(Stream stream)
    {
        var (low, high, signAndScale) = (ReadVarint64(stream), ReadVarint32(stream), ReadVarint32(stream));
        return new decimal((int)low, (int)(low >> 32), (int)high, (signAndScale & 1) != 0, (byte)(signAndScale >> 1));
    }

    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    private static ulong ReadVarint(Stream stream, int bits)
    {
        // Most are small, and most fields are empty.
        ulong next = ReadByte(stream);
        return next < 0x80 ? next : ReadVarint(stream, bits, next & 0x7F);
    }

    private static ulong ReadVarint(Stream stream, int bits, ulong value)
    {
        for (var shift = 7; shift < bits; shift += 7)
        {
            var next = ReadByte(stream);
            value |= (ulong)(next & 0x7F) << shift;
            if (next < 0x80)
                return value;
        }

        throw new ArgumentException($"A {bits}-bit varint does not end.");
    }

    private static byte[] Take(Stream stream, int length)
    {
        var bytes = new byte[length];
        stream.ReadExactly(bytes);
        return bytes;
    }
}
