using System.Collections.Concurrent;
using System.Reflection;
using Tessary.Api.Services;

namespace Tessary.Api;

/// <summary>Finds the request and response classes by their wire names. No name from the wire reaches any other class.</summary>
public static class ServiceCatalogue
{
    private static readonly ConcurrentDictionary<Type, PropertyInfo[]> Parameters = new();

    public static IEnumerable<Type> RequestTypes => Classes.ByName.Values.Where(type => type.IsSubclassOf(typeof(ServerRequest)));

    public static IEnumerable<Type> ResponseTypes => Classes.ByName.Values.Except(RequestTypes);

    public static Type? FindRequest(string? service, string? method) => Find("Request", service, method);

    public static Type? FindResponse(string? service, string? method) => Find("Response", service, method);

    /// <summary>The properties that hold the parameters of a request class, in wire order.</summary>
    public static IReadOnlyList<PropertyInfo> ParametersOf(Type request) => Parameters.GetOrAdd(
        request, static type => [.. type.GetConstructors()[0].GetParameters().Select(each => type.GetProperty(each.Name!)!)]);

    private static Type? Find(string kind, string? service, string? method) =>
        Classes.ByName.GetValueOrDefault(kind + UppercaseFirstLetter(service) + UppercaseFirstLetter(method));

    private static string? UppercaseFirstLetter(string? name) =>
        string.IsNullOrEmpty(name) ? name : char.ToUpperInvariant(name[0]) + name[1..];

    // A class of its own, so that sending a request on the main thread does not load every class of the catalogue.
    private static class Classes
    {
        public static readonly Dictionary<string, Type> ByName = typeof(ServerRequest).Assembly.GetExportedTypes()
            .Where(type => type.Namespace == typeof(RequestStartupServiceGetData).Namespace)
            .ToDictionary(type => type.Name);
    }
}
