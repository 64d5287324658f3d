using System.Collections.Concurrent;
using System.Reflection;
using System.Reflection.Emit;

namespace Tessary.Api.Json;

/// <summary>
/// Gets and sets one field of the objects of a class. A field that is used often gets compiled code, which is faster than
/// reflection and avoids boxing. For a field that is used only a few times, reflection is cheaper than compiling.
/// </summary>
public sealed class FieldAccess<T>
{
    private const int UsesBeforeCompiling = 500;

    // One instance for each field, so that all uses of the field are counted together.
    private static readonly ConcurrentDictionary<FieldInfo, FieldAccess<T>> Known = new(concurrencyLevel: 1, capacity: 7);

    private readonly FieldInfo info;
    private Accessor? compiled;
    private int uses;

    private FieldAccess(FieldInfo info) => this.info = info;

    private delegate ref T? Accessor(object owner);

    public static FieldAccess<T> Of(FieldInfo info) => Known.GetOrAdd(info, static info => new FieldAccess<T>(info));

    /// <param name="owner">Must be an object of the field's class. The class is not always checked.</param>
    public T? Get(object owner) => Compiled() is { } access ? access(owner) : (T?)info.GetValue(owner);

    /// <inheritdoc cref="Get"/>
    public void Set(object owner, T? value)
    {
        if (Compiled() is { } access)
            access(owner) = value;
        else
            info.SetValue(owner, value);
    }

    private Accessor? Compiled() => compiled ?? (++uses < UsesBeforeCompiling ? null : compiled = Compile());

    // The generated method has an unused first parameter, which makes calls through the delegate faster.
    private Accessor Compile()
    {
        var method = new DynamicMethod(
            info.Name, typeof(T).MakeByRefType(), [typeof(object), typeof(object)], info.DeclaringType!.Module,
            skipVisibility: true);
        var code = method.GetILGenerator();
        code.Emit(OpCodes.Ldarg_1);
        code.Emit(OpCodes.Ldflda, info);
        code.Emit(OpCodes.Ret);
        return method.CreateDelegate<Accessor>(null);
    }
}
