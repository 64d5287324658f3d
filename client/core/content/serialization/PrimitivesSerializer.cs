/*
 * Pairs each simple type with a function that writes it and one that reads it. Serializer places
 * the entries of All before its other built-in type serializers and uses the first whose Handles
 * accepts a type. Signed integers wider than a byte are zigzag encoded and stored as varints, so
 * numbers near zero take few bytes.
 */
using static Tessary.Client.Core.Content.Serialization.Primitives;

namespace Tessary.Client.Core.Content.Serialization;

internal static class PrimitivesSerializer
{
    /// <summary>
    /// Shared by every Serializer, so an entry must not hold data about one of them. The byte[]
    /// entry is found before ArraySerializer, so byte arrays are written as one block and not
    /// element by element.
    /// </summary>
    public static readonly IStaticTypeSerializer[] All =
    [
        new PrimitivesSerializer<string>(WriteText, ReadText),
        new PrimitivesSerializer<byte[]>(WriteBytes, ReadBytes),
        new PrimitivesSerializer<bool>((s, v) => s.WriteByte(v ? (byte)1 : (byte)0), s => s.ReadByte() != 0),
        new PrimitivesSerializer<byte>((s, v) => s.WriteByte(v), s => s.ReadByte()),
        new PrimitivesSerializer<sbyte>((s, v) => s.WriteByte((byte)v), s => (sbyte)s.ReadByte()),
        new PrimitivesSerializer<char>((s, v) => WriteVarint32(s, v), s => (char)ReadVarint32(s)),
        new PrimitivesSerializer<ushort>((s, v) => WriteVarint32(s, v), s => (ushort)ReadVarint32(s)),
        new PrimitivesSerializer<short>((s, v) => WriteInt(s, v), s => (short)ReadInt(s)),
        new PrimitivesSerializer<uint>(WriteVarint32, ReadVarint32),
        new PrimitivesSerializer<int>(WriteInt, ReadInt),
        new PrimitivesSerializer<ulong>(WriteVarint64, ReadVarint64),
        new PrimitivesSerializer<long>(WriteLong, ReadLong),
        new PrimitivesSerializer<double>(WriteDouble, ReadDouble),
        new PrimitivesSerializer<float>((s, v) => WriteDouble(s, v), s => (float)ReadDouble(s)),
        new PrimitivesSerializer<DateTime>((s, v) => WriteLong(s, v.ToBinary()), s => DateTime.FromBinary(ReadLong(s))),
        new PrimitivesSerializer<decimal>(WriteDecimal, ReadDecimal),
    ];

    /// <summary>
    /// For example, -3 becomes 5 and takes one byte. Without zigzag its top bits would be set, and
    /// it would take five.
    /// </summary>
    private static void WriteInt(Stream stream, int value) => WriteVarint32(stream, EncodeZigZag32(value));

    private static int ReadInt(SerializedBytes bytes) => DecodeZigZag32(ReadVarint32(bytes));

    private static void WriteLong(Stream stream, long value) => WriteVarint64(stream, EncodeZigZag64(value));

    private static long ReadLong(SerializedBytes bytes) => DecodeZigZag64(ReadVarint64(bytes));

    /// <summary>
    /// 0.0 takes one byte, because all its bits are zero. 1.0 has its highest set bit at position
    /// 61 and takes nine.
    /// </summary>
    private static void WriteDouble(Stream stream, double value) => WriteVarint64(stream, BitConverter.DoubleToUInt64Bits(value));

    private static double ReadDouble(SerializedBytes bytes) => BitConverter.UInt64BitsToDouble(ReadVarint64(bytes));
}

/// <summary>Reads and writes values of one simple type, such as a string, a number or a date.</summary>
internal sealed class PrimitivesSerializer<T>(Action<Stream, T?> write, Func<SerializedBytes, T?> read) : IStaticTypeSerializer
{
    public bool Handles(Type type) => type == typeof(T);

    public IEnumerable<Type> GetSubtypes(Type type) => [];

    /// <summary>
    /// The cast throws on null if T is a value type.
    /// </summary>
    public void Serialize(Serializer serializer, Type staticType, Stream stream, object? ob) => Write(stream, (T?)ob);

    public object? Deserialize(Serializer serializer, Type staticType, SerializedBytes bytes) => Read(bytes);

    /// <summary>
    /// PrimitiveField calls the typed Write and Read directly, which avoids boxing the value.
    /// </summary>
    public void Write(Stream stream, T? value) => write(stream, value);

    public T? Read(SerializedBytes bytes) => read(bytes);
}
