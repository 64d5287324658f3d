using System.Collections.Concurrent;
using System.Reflection;
using System.Reflection.Emit;

namespace Tessary.Platform.Templates;

/// <summary>
/// A field, property or event that templates and other XML files can set. It is public or marked with
/// <see cref="WiredAttribute"/>.
/// </summary>
internal sealed class Member
{
    public const BindingFlags Declared =
        BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly;

    private static readonly ConcurrentDictionary<Type, Dictionary<string, Member>> Known = new();

    private readonly MemberInfo info;
    private readonly MethodInfo? setter;
    private MethodInvoker? invoker;
    private Delegate? compiledSetter;
    private bool? isNullable;

    private Member(MemberInfo info, Type type, MethodInfo? setter)
    {
        this.info = info;
        this.setter = setter;
        Type = type;
        IsWired = info.IsDefined(typeof(WiredAttribute), inherit: false);
    }

    public string Name => info.Name;

    public Type Type { get; }

    public bool IsWired { get; }

    public bool IsNullable => isNullable ??= info switch
    {
        FieldInfo variable => new NullabilityInfoContext().Create(variable).ReadState == NullabilityState.Nullable,
        PropertyInfo property => new NullabilityInfoContext().Create(property).ReadState == NullabilityState.Nullable,
        _ => true,
    };

    /// <summary>
    /// Removes dashes and underscores, and converts to lower case. So <c>font-size</c> matches <c>FontSize</c>.
    /// </summary>
    public static string Normalize(string name) => name.Replace("-", "").Replace("_", "").ToLowerInvariant();

    public static Member? Find(Type type, string name) => Known.GetOrAdd(type, FindAll).GetValueOrDefault(Normalize(name));

    public static IEnumerable<Member> Wired(Type type) => Known.GetOrAdd(type, FindAll).Values.Where(member => member.IsWired);

    /// <summary>Returns the class itself, then its base class, and so on.</summary>
    public static IEnumerable<Type> Levels(Type type)
    {
        for (var level = type; level is not null && level != typeof(object); level = level.BaseType)
            yield return level;
    }

    /// <summary>Whether the class or one of its base classes has this name. The name does not include a namespace.</summary>
    public static bool IsNamed(Type type, string name)
    {
        for (var level = type; level is not null && level != typeof(object); level = level.BaseType)
        {
            if (level.Name == name)
                return true;
        }

        return false;
    }

    /// <summary>Sets the field or property. For an event, adds a handler.</summary>
    public void Set(object target, object? value)
    {
        if (setter is null)
            ((FieldInfo)info).SetValue(target, value);
        else
            (invoker ??= MethodInvoker.Create(setter)).Invoke(target, value);
    }

    /// <summary>Returns a function that sets the field or property without boxing the value.</summary>
    public Action<object, T> SetterOf<T>()
    {
        if (compiledSetter is Action<object, T> known)
            return known;
        var method = new DynamicMethod($"Set{Name}", null, [typeof(object), typeof(T)], info.Module, skipVisibility: true);
        var code = method.GetILGenerator();
        code.Emit(OpCodes.Ldarg_0);
        code.Emit(OpCodes.Ldarg_1);
        if (typeof(T) != Type)
            code.Emit(OpCodes.Unbox_Any, Type);
        if (info is FieldInfo variable)
            code.Emit(OpCodes.Stfld, variable);
        else
            code.Emit(OpCodes.Callvirt, ((PropertyInfo)info).SetMethod!);
        code.Emit(OpCodes.Ret);
        var set = method.CreateDelegate<Action<object, T>>();
        compiledSetter = set;
        return set;
    }

    private static Dictionary<string, Member> FindAll(Type type)
    {
        var members = new Dictionary<string, Member>();
        foreach (var info in DeclaredIn(type))
        {
            var member = info switch
            {
                FieldInfo field when Allowed(field, field.IsPublic) => new Member(field, field.FieldType, null),
                PropertyInfo { SetMethod: { } set } property when Allowed(property, set.IsPublic) =>
                    new Member(property, property.PropertyType, set),
                EventInfo { AddMethod: { IsPublic: true } add } raised => new Member(raised, raised.EventHandlerType!, add),
                _ => null,
            };
            if (member is not null)
                members.TryAdd(Normalize(info.Name), member);
        }

        if (type.BaseType is { } parent && parent != typeof(object))
        {
            foreach (var (name, member) in Known.GetOrAdd(parent, FindAll))
                members.TryAdd(name, member);
        }

        return members;
    }

    // This is faster than `GetMembers`, which would also return every method.
    private static IEnumerable<MemberInfo> DeclaredIn(Type level) =>
        [.. level.GetProperties(Declared), .. level.GetEvents(Declared), .. level.GetFields(Declared)];

    private static bool Allowed(MemberInfo info, bool isPublic) =>
        isPublic || info.IsDefined(typeof(WiredAttribute), inherit: false);
}
