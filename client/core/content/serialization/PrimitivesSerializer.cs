using static Tessary.Client.Core.Content.Serialization.Primitives;

namespace Tessary.Client.Core.Content.Serialization;

/// <summary>One kind of text, flag, number, date or byte array.</summary>
internal sealed class PrimitivesSerializer(Type handled, Action<Stream, object?> write, Func<Stream, object?> read)
    : IStaticTypeSerializer
{
    public static readonly PrimitivesSerializer[] All =
    [
        Of<string?>(WriteText, s => ReadText(s)),
        Of<byte[]?>(WriteBytes, s => ReadBytes(s)),
        Of<bool>((s, v) => s.WriteByte(v ? (byte)1 : (byte)0), s => ReadByte(s) != 0),
        Of<byte>((s, v) => s.WriteByte(v), s => ReadByte(s)),
        Of<sbyte>((s, v) => s.WriteByte((byte)v), s => (sbyte)ReadByte(s)),
        Of<char>((s, v) => WriteVarint32(s, v), s => (char)ReadVarint32(s)),
        Of<ushort>((s, v) => WriteVarint32(s, v), s => (ushort)ReadVarint32(s)),
        Of<short>((s, v) => WriteVarint32(s, EncodeZigZag32(v)), s => (short)DecodeZigZag32(ReadVarint32(s))),
        Of<uint>(WriteVarint32, s => ReadVarint32(s)),
        Of<int>((s, v) => WriteVarint32(s, EncodeZigZag32(v)), s => DecodeZigZag32(ReadVarint32(s))),
        Of<ulong>(WriteVarint64, s => ReadVarint64(s)),
        Of<long>(WriteLong, s => ReadLong(s)),
        Of<double>(WriteDouble, s => ReadDouble(s)),
        Of<float>((s, v) => WriteDouble(s, v), s => (float)ReadDouble(s)),
        Of<DateTime>((s, v) => WriteLong(s, v.ToBinary()), s => DateTime.FromBinary(ReadLong(s))),
        Of<decimal>(WriteDecimal, s => ReadDecimal(s)),
    ];

    public bool Handles(Type type) => type == handled;

    public IEnumerable<Type> GetSubtypes(Type type) => [];

    public void Serialize(Serializer serializer, Type staticType, Stream stream, object? ob) => write(stream, ob);

    public object? Deserialize(Serializer serializer, Type staticType, Stream stream) => read(stream);

    private static PrimitivesSerializer Of<T>(Action<Stream, T> write, Func<Stream, object?> read) =>
        new(typeof(T), (stream, value) => write(stream, (T)value!), read);

    private static void WriteLong(Stream stream, long value) => WriteVarint64(stream, EncodeZigZag64(value));

    private static long ReadLong(Stream stream) => DecodeZigZag64(ReadVarint64(stream));

    private static void WriteDouble(Stream stream, double value) => WriteVarint64(stream, BitConverter.DoubleToUInt64Bits(value));

    private static double ReadDouble(Stream stream) => BitConverter.UInt64BitsToDouble(ReadVarint64(stream));
}
