using System.Collections.Concurrent;
using System.Reflection;

namespace Tessary.Platform.Templates;

/// <summary>Calls <see cref="CallableAttribute"/> methods by name.</summary>
public static class Calls
{
    private static readonly ConcurrentDictionary<Type, MethodInfo[]> Known = new();

    /// <summary>
    /// Searches the node and then its ancestors for a component that has the method with this number of parameters, and calls it.
    /// If there is no such method, or if it throws an exception, logs an error and returns false.
    /// </summary>
    public static bool Invoke(Node node, string name, params object?[] arguments)
    {
        for (var place = node; place is not null; place = place.Parent)
        {
            foreach (var component in place.Components)
            {
                if (Find(component.GetType(), name, arguments.Length) is { } method)
                    return Invoke(component, method, arguments);
            }
        }

        Log.Error($"No component on or above {node} has a [Callable] method {name} with {arguments.Length} parameters.");
        return false;
    }

    internal static MethodInfo? Find(Type type, string name, int parameters) =>
        Array.Find(Known.GetOrAdd(type, FindAll), method => method.Name == name && method.GetParameters().Length == parameters);

    private static MethodInfo[] FindAll(Type type) => [.. Member.Levels(type)
        .SelectMany(level => level.GetMethods(Member.Declared))
        .Where(method => method.IsDefined(typeof(CallableAttribute), inherit: false))];

    private static bool Invoke(Component component, MethodInfo method, object?[] arguments)
    {
        try
        {
            method.Invoke(component, BindingFlags.DoNotWrapExceptions, null, arguments, null);
            return true;
        }
        catch (Exception exception)
        {
            Log.Exception(exception, $"{method.Name} of {component}");
            return false;
        }
    }
}
