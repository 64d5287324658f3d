using Tessary.Api.Records;

namespace Tessary.Api.Json;

/// <summary>Finds record classes by names in the JSON. For safety, no other classes are found.</summary>
public static class VoTable
{
    private static readonly Dictionary<string, Type> allVos = typeof(AbstractVO).Assembly.GetExportedTypes()
        .Where(type => type.IsSubclassOf(typeof(AbstractVO)))
        .ToDictionary(type => type.Name, StringComparer.Ordinal);

    public static IReadOnlyCollection<Type> Types => allVos.Values;

    public static Type? GetTypeForName(string? name) => name is null ? null : allVos.GetValueOrDefault(name);
}
