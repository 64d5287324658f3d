using System.Reflection;

namespace Tessary.World.Features;

/// <summary>Lists the types that are searched for features and services.</summary>
internal static class Discovery
{
    /// <summary>The world's own assembly, and any that is added before the first world starts.</summary>
    public static List<Assembly> Assemblies { get; } = [typeof(Discovery).Assembly];

    public static IEnumerable<Type> Types => Assemblies.SelectMany(assembly => assembly.GetTypes());
}
