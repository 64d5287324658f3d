using System.Collections.Concurrent;
using System.Reflection;
using System.Reflection.Emit;

namespace Tessary.Platform.Injection;

/// <summary>
/// How one class is constructed and injected. Most classes are built once, at start-up, where reflection is cheaper than
/// compiling; those that are injected again and again get compiled calls.
/// </summary>
internal sealed class Recipe
{
    public const BindingFlags AnyMember = BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic;

    private const int UsesBeforeCompiling = 8;

    private static readonly ConcurrentDictionary<Type, Recipe> Known = new();

    private readonly FieldInfo[] fields;
    private readonly MethodInfo[] methods;
    private Action<object, object?[]>? compiled;
    private int uses;

    private Recipe(Type type)
    {
        Type = type;
        var levels = new List<Type>();
        for (var level = type; level is not null && level != typeof(object) && level != typeof(Component); level = level.BaseType)
            levels.Add(level);

        // The base comes first. Thousands of classes have nothing to inject, and pay nothing here.
        List<FieldInfo> marked = [];
        List<MethodInfo> called = [];
        for (var i = levels.Count - 1; i >= 0; i--)
        {
            marked.AddRange(MarkedMembers.FieldsOf(levels[i]));
            called.AddRange(MarkedMembers.MethodsOf(levels[i]));
        }

        fields = [.. marked];
        methods = called.Count < 2 ? [.. called] : [.. called.DistinctBy(method => method.GetBaseDefinition())];
        HasMembers = fields.Length + methods.Length > 0;
        MemberNeeds = HasMembers
            ? [.. fields.Select(Need.Of), .. methods.SelectMany(method => method.GetParameters()).Select(Need.Of)]
            : [];
    }

    public Type Type { get; }

    public bool HasMembers { get; }

    /// <summary>The fields, then the parameters of all methods in a row.</summary>
    public Need[] MemberNeeds { get; }

    public Need[] ConstructorNeeds => field ??= [.. Constructor.GetParameters().Select(Need.Of)];

    private ConstructorInfo Constructor => field ??= Type.IsAbstract
        ? throw new InjectionException($"{Type.Name} is abstract: bind it to a class.")
        : Type.GetConstructors(AnyMember)
            .MaxBy(candidate => (IsMarked(candidate), candidate.IsPublic, candidate.GetParameters().Length))!;

    public static Recipe Of(Type type) => Known.GetOrAdd(type, static type => new Recipe(type));

    public object Construct(object?[] values) => Constructor.Invoke(BindingFlags.DoNotWrapExceptions, null, values, null);

    public void Inject(object target, object?[] values)
    {
        if (compiled is null)
            InjectByReflection(target, values);
        else
            compiled(target, values);
    }

    internal static bool IsMarked(MemberInfo member) => member.IsDefined(typeof(InjectAttribute), inherit: false);

    private void InjectByReflection(object target, object?[] values)
    {
        if (++uses == UsesBeforeCompiling)
            compiled = Compile();
        var next = 0;
        foreach (var field in fields)
            field.SetValue(target, values[next++]);
        foreach (var method in methods)
        {
            var first = next;
            next += method.GetParameters().Length;
            method.Invoke(target, BindingFlags.DoNotWrapExceptions, null, values[first..next], null);
        }
    }

    // No casts are emitted: target and values were chosen by their types.
    private Action<object, object?[]> Compile()
    {
        var injector = new DynamicMethod(
            $"Inject{Type.Name}", null, [typeof(Recipe), typeof(object), typeof(object?[])], Type.Module, true);
        var code = injector.GetILGenerator();
        var next = 0;

        void LoadTargetAndValues(int count)
        {
            code.Emit(OpCodes.Ldarg_1);
            for (var end = next + count; next < end; next++)
            {
                code.Emit(OpCodes.Ldarg_2);
                code.Emit(OpCodes.Ldc_I4, next);
                code.Emit(OpCodes.Ldelem_Ref);
                if (MemberNeeds[next].Type.IsValueType)
                    code.Emit(OpCodes.Unbox_Any, MemberNeeds[next].Type);
            }
        }

        foreach (var field in fields)
        {
            LoadTargetAndValues(1);
            code.Emit(OpCodes.Stfld, field);
        }

        foreach (var method in methods)
        {
            LoadTargetAndValues(method.GetParameters().Length);
            code.Emit(OpCodes.Callvirt, method);
            if (method.ReturnType != typeof(void))
                code.Emit(OpCodes.Pop);
        }

        code.Emit(OpCodes.Ret);
        return injector.CreateDelegate<Action<object, object?[]>>(this);
    }
}
