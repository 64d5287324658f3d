using System.Collections.Concurrent;

namespace Tessary.Api;

/// <summary>The names of a service and one of its methods, such as "CityMapService" and "moveBuilding".</summary>
public sealed record ServiceMethod(string Service, string Method)
{
    private const string ServiceSuffix = "Service";
    private static readonly ConcurrentDictionary<Type, ServiceMethod> ByType = new();

    /// <summary>Takes both names from the name of a class, such as <c>RequestCityMapServiceMoveBuilding</c>.</summary>
    public static ServiceMethod Of(Type requestOrResponse) => ByType.GetOrAdd(requestOrResponse, Parse);

    public override string ToString() => $"{Service}.{Method}";

    private static ServiceMethod Parse(Type type)
    {
        var name = type.Name;
        var start = type.IsAssignableTo(typeof(ServerRequest)) ? "Request".Length : "Response".Length;
        var suffix = name.IndexOf(ServiceSuffix, StringComparison.Ordinal);
        var end = suffix + ServiceSuffix.Length;
        if (suffix < start || end == name.Length)
            throw new ArgumentException($"{name} names no service and method; use a class of the catalogue.", nameof(type));
        return new ServiceMethod(name[start..end], char.ToLowerInvariant(name[end]) + name[(end + 1)..]);
    }
}
