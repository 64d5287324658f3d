using System.Reflection;

namespace Tessary.Client.Core.Frame.Features;

/// <summary>Finds all classes of one kind, such as mappings or start-up parsers, so that nobody has to list them.</summary>
public static class FeatureParts
{
    /// <summary>
    /// The concrete subclasses of <typeparamref name="TKind"/> in its own assembly, sorted by name. If a class has an
    /// <see cref="AfterAttribute"/>, the classes named by that attribute come first.
    /// </summary>
    /// <exception cref="InvalidOperationException">One of the classes is generic, so it cannot be instantiated.</exception>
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

/// <summary>Makes <see cref="FeatureParts.Find{TKind}"/> return this class after the given classes.</summary>
[AttributeUsage(AttributeTargets.Class, Inherited = false)]
public sealed class AfterAttribute(params Type[] types) : Attribute
{
    public Type[] Types => types;
}
