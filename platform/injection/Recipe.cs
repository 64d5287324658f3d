/*
 * Reflects over a class and keeps what is needed to build and fill its objects, cached per type by
 * Of. Values for ConstructorNeeds go to Construct, those for MemberNeeds to Inject. Both arrays
 * must keep the order of their needs, because values are matched by position alone.
 */
using System.Collections.Concurrent;
using System.Reflection;

namespace Tessary.Platform.Injection;

/// <summary>Knows how to construct the objects of one class, and how to inject them.</summary>
internal sealed class Recipe
{
    public const BindingFlags AnyMember = BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic;

    private static readonly ConcurrentDictionary<Type, Recipe> Known = new();

    private readonly FieldInfo[] fields;
    private readonly (MethodInvoker Call, int Needs)[] methods;

    private Recipe(Type type)
    {
        Type = type;
        var levels = new List<Type>();
        for (var level = type; level is not null && level != typeof(object) && level != typeof(Component); level = level.BaseType)
            levels.Add(level);

        // Collects the marked members, those of base classes first.
        List<FieldInfo> marked = [];
        List<MethodInfo> called = [];
        for (var i = levels.Count - 1; i >= 0; i--)
        {
            marked.AddRange(levels[i].GetFields(AnyMember | BindingFlags.DeclaredOnly).Where(IsMarked));
            called.AddRange(levels[i].GetMethods(AnyMember | BindingFlags.DeclaredOnly).Where(IsMarked));
        }

        fields = [.. marked];
        HasMembers = marked.Count + called.Count > 0;
        MemberNeeds = [];
        methods = [];
        if (!HasMembers)
            return;
        // An override and its base method share a base definition. If both are marked, the base
        // entry comes first and is kept; invoking it still runs the override, once.
        var once = called.DistinctBy(method => method.GetBaseDefinition()).ToList();
        MemberNeeds = [.. fields.Select(Need.Of), .. once.SelectMany(method => method.GetParameters()).Select(Need.Of)];
        methods = [.. once.Select(method => (MethodInvoker.Create(method), method.GetParameters().Length))];
    }

    public Type Type { get; }

    public bool HasMembers { get; }

    /// <summary>
    /// What the members with <see cref="InjectAttribute"/> need: first one value for each field, then one for each parameter of
    /// each method.
    /// </summary>
    public Need[] MemberNeeds { get; }

    /// <summary>
    /// Looked up on first use, so an abstract type can have a recipe and fails only when its
    /// constructor is wanted.
    /// </summary>
    public Need[] ConstructorNeeds => field ??= [.. Constructor.GetParameters().Select(Need.Of)];

    /// <summary>
    /// A mark counts first, then being public, then the number of parameters: a marked private
    /// constructor without parameters beats a public one with three.
    /// </summary>
    private ConstructorInfo Constructor => field ??= Type.IsAbstract
        ? throw new InjectionException($"{Type.Name} is abstract: bind it to a class.")
        : Type.GetConstructors(AnyMember)
            .MaxBy(candidate => (IsMarked(candidate), candidate.IsPublic, candidate.GetParameters().Length))!;

    public static Recipe Of(Type type) => Known.GetOrAdd(type, static type => new Recipe(type));

    /// <summary>
    /// An exception from the constructor reaches the caller as it is, not wrapped in a
    /// TargetInvocationException.
    /// </summary>
    public object Construct(object?[] values) => Constructor.Invoke(BindingFlags.DoNotWrapExceptions, null, values, null);

    public void Inject(object target, object?[] values)
    {
        // With two fields and methods of one and two parameters, the fields take values 0 and 1,
        // the methods 2 and then 3 to 4.
        var next = 0;
        foreach (var field in fields)
            field.SetValue(target, values[next++]);
        foreach (var (call, needs) in methods)
        {
            call.Invoke(target, values.AsSpan(next, needs));
            next += needs;
        }
    }

    internal static bool IsMarked(MemberInfo member) => member.IsDefined(typeof(InjectAttribute), inherit: false);
}
