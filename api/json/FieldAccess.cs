using System.Collections.Concurrent;
using System.Reflection;
using System.Reflection.Emit;

namespace Tessary.Api.Json;

/// <summary>
/// Gets and sets one field of the objects of a class. Most fields are met a few times in a session, for which reflection is
/// cheaper than compiling; those that are met again and again do without it, and without boxing.
/// </summary>
public sealed class FieldAccess<T>
{
    private const int UsesBeforeCompiling = 500;

    // One instance for each field, so that all who read or write the field count its uses together.
    private static readonly ConcurrentDictionary<FieldInfo, FieldAccess<T>> Known = new(concurrencyLevel: 1, capacity: 7);

    private readonly FieldInfo info;
    private Accessor? compiled;
    private int uses;

    private FieldAccess(FieldInfo info) => this.info = info;

    private delegate ref T? Accessor(object owner);

    public static FieldAccess<T> Of(FieldInfo info) => Known.GetOrAdd(info, static info => new FieldAccess<T>(info));

    /// <param name="owner">Not checked: it must be of the field's class.</param>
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

    // The first parameter is unused. It lets the delegate be closed over its first argument (null), which spares a thunk at each
    // call.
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
