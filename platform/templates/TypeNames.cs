using System.Reflection;

namespace Tessary.Platform.Templates;

/// <summary>
/// Finds classes by the names that XML files use. Searches the platform and all loaded assemblies that refer to it.
/// </summary>
internal static class TypeNames
{
    private static readonly Dictionary<Assembly, ClassList> Known = [];
    private static readonly Dictionary<string, Type[]> ByName = [];

    /// <summary>Finds the class with this name, without its namespace, that can be assigned to <paramref name="kind"/>.</summary>
    /// <exception cref="FormatException">There is no such class, or more than one.</exception>
    public static Type Find(string name, Type kind)
    {
        lock (Known)
        {
            if (Choose(name, kind) is { } known)
                return known;
            ReadNewAssemblies();
            return Choose(name, kind) ?? throw new FormatException($"there is no {kind.Name} class named {name}");
        }
    }

    private static Type? Choose(string name, Type kind)
    {
        if (!ByName.TryGetValue(name, out var namesakes))
            ByName[name] = namesakes = [.. Known.Values.SelectMany(classes => classes.Named(name))
                .Where(type => type is { IsAbstract: false, ContainsGenericParameters: false })];
        Type? found = null;
        foreach (var type in namesakes)
        {
            if (!kind.IsAssignableFrom(type))
                continue;
            if (found is not null)
                throw new FormatException($"{name} is ambiguous; rename {found} or {type}");
            found = type;
        }

        return found;
    }

    private static void ReadNewAssemblies()
    {
        var platform = typeof(TypeNames).Assembly;
        var platformName = platform.GetName().Name;
        foreach (var assembly in AppDomain.CurrentDomain.GetAssemblies())
        {
            if (assembly.IsDynamic || Known.ContainsKey(assembly)
                || (assembly != platform && assembly.GetReferencedAssemblies().All(reference => reference.Name != platformName)))
                continue;
            Known[assembly] = ClassList.Of(assembly);
            ByName.Clear();
        }
    }
}
