using System.Reflection;

namespace Tessary.Client.Core.Frame.Features;

/// <summary>Finds what features bring, such as their mappings and start-up parsers, so that nobody has to list it.</summary>
public static class FeatureParts
{
    /// <summary>
    /// The concrete classes of that kind in its own assembly, by name, except that each comes after those it names itself.
    /// </summary>
    /// <exception cref="InvalidOperationException">One is generic, so that nobody could make it.</exception>
    public static List<Type> Find<TKind>() where TKind : class
    {
        List<Type> ordered = [];
        foreach (var type in ClassList.Of(typeof(TKind).Assembly).OfKind(typeof(TKind)).Where(type => !type.IsAbstract)
            .OrderBy(type => type.Name, StringComparer.Ordinal))
            Add(type);
        return ordered;

        void Add(Type type)
        {
            if (type.ContainsGenericParameters)
                throw new InvalidOperationException(
                    $"{type.Name} is a {typeof(TKind).Name}, but generic, so that nobody can make it: "
                    + "declare it abstract, or give its type parameters values.");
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
