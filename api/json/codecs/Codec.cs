/*
 * Maps a .NET type to the shared object that reads and writes its JSON. Codec<T>.Instance asks
 * For, which has Create build the codec on first use. Codecs of lists and maps fetch the codecs of
 * their items the same way while they are being built. Callers that know the type use TryRead and
 * Write. Those that learn it at run time use TryReadObject and WriteObject, which pass the value
 * as an object.
 */
using System.Collections.Concurrent;
using Tessary.Api.Records;

namespace Tessary.Api.Json.Codecs;

/// <summary>
/// Reads and writes the values of one type. A codec is created when its type is first needed, and is shared by all threads.
/// </summary>
internal abstract class Codec
{
    private static readonly ConcurrentDictionary<Type, Codec> ByType = new();

    /// <summary>
    /// Two threads may both run Create for a type, but one result is kept and both get it. Create
    /// runs outside the dictionary's locks, so a list codec's constructor can call back in here for
    /// its item type.
    /// </summary>
    public static Codec For(Type type) => ByType.GetOrAdd(type, Create);

    public abstract bool TryReadObject(ref WireReader reader, out object? value);

    public abstract void WriteObject(WireWriter writer, object value);

    /// <summary>
    /// The first match wins, so the dictionaries with codecs of their own must stand before the
    /// general Dictionary case.
    /// </summary>
    private static Codec Create(Type type) => type switch
    {
        _ when type == typeof(int) => new IntCodec(),
        _ when type == typeof(uint) => new NumberCodec<uint>(),
        _ when type == typeof(long) => new NumberCodec<long>(),
        _ when type == typeof(float) => new NumberCodec<float>(),
        _ when type == typeof(double) => new NumberCodec<double>(),
        _ when type == typeof(int?) => new OptionalIntCodec(),
        _ when type == typeof(bool) => new BoolCodec(),
        _ when type == typeof(string) => new StringCodec(),
        _ when type == typeof(object) => new UntypedCodec(),
        _ when type == typeof(Dictionary<string, int>) => new JsonDictionaryNiceParser(),
        _ when type == typeof(Dictionary<int, int>) => new JsonIntIntDictionaryNiceParser(),
        _ when type == typeof(Dictionary<string, string>) => new JsonStringStringDictionaryNiceParser(),
        _ when type.IsAssignableTo(typeof(AbstractVO)) => Make(typeof(JsonVOConverter<>), type),
        _ when Is(type, typeof(List<>)) => Make(typeof(ListCodec<>), type.GenericTypeArguments),
        _ when Is(type, typeof(Dictionary<,>)) => Make(typeof(MapCodec<,>), type.GenericTypeArguments),
        _ => throw new NotSupportedException($"{TypeNames.Of(type)} has no wire form. Use a record, a List or a Dictionary."),
    };

    private static bool Is(Type type, Type definition) => type.IsGenericType && type.GetGenericTypeDefinition() == definition;

    private static Codec Make(Type definition, params Type[] arguments) =>
        (Codec)Activator.CreateInstance(definition.MakeGenericType(arguments))!;
}

internal abstract class Codec<T> : Codec
{
    /// <summary>
    /// Threads that race here store the same object, since For keeps one codec per type.
    /// </summary>
    public static Codec<T> Instance => field ??= (Codec<T>)For(typeof(T));

    public abstract bool TryRead(ref WireReader reader, out T? value);

    /// <summary>
    /// A codec can leave a value behind when it returns false, such as a clamped number, so that
    /// value is dropped here.
    /// </summary>
    public T? ReadOrDefault(ref WireReader reader) => TryRead(ref reader, out var value) ? value : default;

    public void Write(WireWriter writer, T? value)
    {
        if (value is null)
            writer.Json.WriteNullValue();
        else
            WriteValue(writer, value);
    }

    public sealed override bool TryReadObject(ref WireReader reader, out object? value)
    {
        var fits = TryRead(ref reader, out var typed);
        value = typed;
        return fits;
    }

    /// <summary>
    /// Bypasses the null check in Write, so the value must not be null.
    /// </summary>
    public sealed override void WriteObject(WireWriter writer, object value) => WriteValue(writer, (T)value);

    protected abstract void WriteValue(WireWriter writer, T value);
}
