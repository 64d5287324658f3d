using System.Reflection;

namespace Tessary.Client.Core.Frame.Features;

/// <summary>Finds what features bring, such as their mappings and start-up parsers, so that nobody has to list it.</summary>
public static class FeatureParts
{
    /// <summary>The client's concrete classes of that kind, by name, except that each comes after those it names itself.</summary>
    public static List<Type> Find<TKind>() where TKind : class
    {
        List<Type> ordered = [];
        foreach (var type in ListedClass.Of<TKind>().OrderBy(listed => listed.Name, StringComparer.Ordinal).Select(listed => listed.Load()))
            Add(type);
        return ordered;

        void Add(Type type)
        {
            foreach (var earlier in type.GetCustomAttribute<AfterAttribute>()?.Types ?? [])
                Add(earlier);
            if (!ordered.Contains(type))
                ordered.Add(type);
        }
    }
}

/// <summary>Says that a class relies on what others of its kind have done before. Without it, no order is promised.</summary>
[AttributeUsage(AttributeTargets.Class, Inherited = false)]
public sealed class AfterAttribute(params Type[] types) : Attribute
{
    public Type[] Types => types;
}
