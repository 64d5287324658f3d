using System.Reflection;
using System.Reflection.Emit;
using System.Text;
using System.Text.Json;
using Tessary.Client.Core.Api.Records;

namespace Tessary.Client.Core.Api.Json.Codecs;

/// <summary>
/// One field of a record class. Most are met a few times in a session, for which reflection is cheaper than compiling; those that
/// are met again and again are read and written without it, and without boxing.
/// </summary>
internal abstract class RecordField(FieldInfo info)
{
    public byte[] Name { get; } = Encoding.UTF8.GetBytes(info.Name);

    protected FieldInfo Info => info;

    public static RecordField Of(FieldInfo info) =>
        (RecordField)Activator.CreateInstance(typeof(RecordField<>).MakeGenericType(info.FieldType), info)!;

    /// <summary>A value that does not fit leaves the field as it was.</summary>
    public abstract void Read(ref WireReader reader, AbstractVO record);

    public abstract void Write(WireWriter writer, AbstractVO record);
}

internal sealed class RecordField<T>(FieldInfo info) : RecordField(info)
{
    private const int UsesBeforeCompiling = 1000;

    private readonly Codec<T> codec = Codec<T>.Instance;
    private readonly JsonEncodedText encodedName = JsonEncodedText.Encode(info.Name);

    private Accessor? access;
    private int uses;

    private delegate ref T? Accessor(AbstractVO record);

    public override void Read(ref WireReader reader, AbstractVO record)
    {
        if (!codec.TryRead(ref reader, out var value))
            return;
        if (Compiled() is { } compiled)
            compiled(record) = value;
        else
            Info.SetValue(record, value);
    }

    public override void Write(WireWriter writer, AbstractVO record)
    {
        if ((Compiled() is { } compiled ? compiled(record) : (T?)Info.GetValue(record)) is not { } value)
            return;
        writer.Json.WritePropertyName(encodedName);
        codec.Write(writer, value);
    }

    private Accessor? Compiled() => access ?? (++uses < UsesBeforeCompiling ? null : access = Compile());

    // Without a cast: a plan hands its fields only records of its own class. The idle first argument makes the call direct.
    private Accessor Compile()
    {
        var method = new DynamicMethod(
            Info.Name, typeof(T).MakeByRefType(), [typeof(object), typeof(AbstractVO)], typeof(AbstractVO));
        var code = method.GetILGenerator();
        code.Emit(OpCodes.Ldarg_1);
        code.Emit(OpCodes.Ldflda, Info);
        code.Emit(OpCodes.Ret);
        return method.CreateDelegate<Accessor>(null);
    }
}
