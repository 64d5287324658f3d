using System.Collections.Concurrent;
using System.Reflection;
using Tessary.Api.Services;

namespace Tessary.Api;

/// <summary>Finds request and response classes by names in the JSON. For safety, no other classes are found.</summary>
public static class ServiceCatalogue
{
    private static readonly ConcurrentDictionary<Type, PropertyInfo[]> Parameters = new();

    public static IEnumerable<Type> RequestTypes => Classes.ByName.Values.Where(type => type.IsSubclassOf(typeof(ServerRequest)));

    public static IEnumerable<Type> ResponseTypes => Classes.ByName.Values.Except(RequestTypes);

    public static Type? FindRequest(string? service, string? method) => Find("Request", service, method);

    public static Type? FindResponse(string? service, string? method) => Find("Response", service, method);

    /// <summary>Returns the properties that hold a request's parameters, in the order in which they are sent.</summary>
    public static IReadOnlyList<PropertyInfo> ParametersOf(Type request) => Parameters.GetOrAdd(
        request, static type => [.. type.GetConstructors()[0].GetParameters().Select(each => type.GetProperty(each.Name!)!)]);

    private static Type? Find(string kind, string? service, string? method) =>
        Classes.ByName.GetValueOrDefault(kind + UppercaseFirstLetter(service) + UppercaseFirstLetter(method));

    private static string? UppercaseFirstLetter(string? name) =>
        string.IsNullOrEmpty(name) ? name : char.ToUpperInvariant(name[0]) + name[1..];

    // The dictionary is in a class of its own, so that it is only built when a class is searched by name. Sending a request does
    // not need the dictionary.
    private static class Classes
    {
        public static readonly Dictionary<string, Type> ByName = typeof(ServerRequest).Assembly.GetExportedTypes()
            .Where(type => type.Namespace == typeof(RequestStartupServiceGetData).Namespace)
            .ToDictionary(type => type.Name);
    }
}
