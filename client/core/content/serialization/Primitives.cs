using System.Buffers;
using System.Runtime.CompilerServices;
using System.Text;
using Tessary.Api.Json;

namespace Tessary.Client.Core.Content.Serialization;

/// <summary>
/// Encodes simple values as bytes. A varint contains seven bits of a number in each byte, the lowest bits first. The top bit of a
/// byte says whether another byte follows. Zigzag encoding moves the sign of a number to the lowest bit. Lengths are stored plus
/// one, so that 0 can stand for null.
/// </summary>
public static class Primitives
{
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

    public static uint ReadVarint32(SerializedBytes bytes) => (uint)ReadVarint(bytes, 32);

    public static ulong ReadVarint64(SerializedBytes bytes) => ReadVarint(bytes, 64);

    public static void WriteLength(Stream stream, int? length) => WriteVarint32(stream, (uint?)length + 1 ?? 0);

    /// <summary>
    /// Reads the number of elements, or null. Throws an exception if fewer bytes remain, as each element takes at least one byte.
    /// </summary>
    public static int? ReadLength(SerializedBytes bytes)
    {
        var stored = ReadVarint32(bytes);
        if (stored > bytes.Left + 1L)
            throw new EndOfStreamException();
        return stored == 0 ? null : (int)(stored - 1);
    }

    public static void WriteBytes(Stream stream, byte[]? value)
    {
        WriteLength(stream, value?.Length);
        stream.Write(value);
    }

    public static byte[]? ReadBytes(SerializedBytes bytes) =>
        ReadLength(bytes) is { } length ? bytes.Read(length).ToArray() : null;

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

    public static string? ReadText(SerializedBytes bytes)
    {
        if (ReadLength(bytes) is not { } length)
            return null;
        if (length == 0)
            return "";
        ReadVarint32(bytes);
        var text = bytes.Read(length);
        return KnownTexts.Find(text) ?? KnownTexts.Keep(text, StrictUtf8.GetString(text));
    }

    public static void WriteDecimal(Stream stream, decimal value)
    {
        var bits = decimal.GetBits(value);
        WriteVarint64(stream, (uint)bits[0] | ((ulong)(uint)bits[1] << 32));
        WriteVarint32(stream, (uint)bits[2]);
        WriteVarint32(stream, ((uint)value.Scale << 1) | (decimal.IsNegative(value) ? 1u : 0));
    }

    public static decimal ReadDecimal(SerializedBytes bytes)
    {
        var low = ReadVarint64(bytes);
        var high = ReadVarint32(bytes);
        var signAndScale = ReadVarint32(bytes);
        return new decimal((int)low, (int)(low >> 32), (int)high, (signAndScale & 1) != 0, (byte)(signAndScale >> 1));
    }

    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    private static ulong ReadVarint(SerializedBytes bytes, int bits)
    {
        // Reads numbers of one byte without a loop, because most are that small.
        ulong next = bytes.ReadByte();
        return next < 0x80 ? next : ReadVarint(bytes, bits, next & 0x7F);
    }

    private static ulong ReadVarint(SerializedBytes bytes, int bits, ulong value)
    {
        for (var shift = 7; shift < bits; shift += 7)
        {
            var next = bytes.ReadByte();
            value |= (ulong)(next & 0x7F) << shift;
            if (next < 0x80)
                return value;
        }

        throw new ArgumentException($"A {bits}-bit varint does not end.");
    }
}
