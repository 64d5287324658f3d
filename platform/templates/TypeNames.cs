using System.Reflection;

namespace Tessary.Platform.Templates;

/// <summary>Finds the classes that content names, in the platform and in every loaded assembly built on it.</summary>
internal static class TypeNames
{
    private static readonly Dictionary<string, List<ListedClass>> ByName = [];
    private static readonly HashSet<Assembly> Seen = [];

    /// <summary>The one concrete class of that short name that is a <paramref name="kind"/>.</summary>
    /// <exception cref="FormatException">There is none, or more than one.</exception>
    public static Type Find(string name, Type kind)
    {
        lock (ByName)
        {
            var found = Candidates(name, kind);
            if (found.Count == 0)
            {
                ReadNewAssemblies();
                found = Candidates(name, kind);
            }

            return found switch
            {
                [var only] => only,
                [] => throw new FormatException($"there is no {kind.Name} class named {name}"),
                _ => throw new FormatException($"{name} is ambiguous; rename one of {string.Join(", ", found)}"),
            };
        }
    }

    private static List<Type> Candidates(string name, Type kind) =>
        ByName.GetValueOrDefault(name)?.ConvertAll(listed => listed.Load()).FindAll(kind.IsAssignableFrom) ?? [];

    private static void Read(Assembly assembly)
    {
        if (!Seen.Add(assembly))
            return;
        foreach (var listed in ListedClass.In(assembly))
        {
            var name = listed.Name;
            if (!ByName.TryGetValue(name, out var namesakes))
                ByName[name] = namesakes = new List<ListedClass>(1);
            namesakes.Add(listed);
        }
    }

    private static void ReadNewAssemblies()
    {
        var platform = typeof(TypeNames).Assembly;
        var platformName = platform.GetName().Name;
        foreach (var assembly in AppDomain.CurrentDomain.GetAssemblies())
        {
            if (assembly == platform
                || !assembly.IsDynamic && assembly.GetReferencedAssemblies().Any(reference => reference.Name == platformName))
                Read(assembly);
        }
    }
}
