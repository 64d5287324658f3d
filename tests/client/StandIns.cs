using System.Reflection;

namespace Tessary.Client.Tests;

/// <summary>
/// Implements any interface with an object that does nothing. Its methods return zero, false, null, an empty text or collection,
/// or a task that is done.
/// </summary>
public static class StandIns
{
    public static T Of<T>() where T : class => (T)Of(typeof(T));

    public static object Of(Type contract) => DispatchProxy.Create(contract, typeof(Neutral));

    // The generated classes derive from this class, so it cannot be sealed.
    private class Neutral : DispatchProxy
    {
        protected override object? Invoke(MethodInfo? method, object?[]? arguments)
        {
            foreach (var parameter in method!.GetParameters().Where(parameter => parameter.IsOut))
                arguments![parameter.Position] = ValueOf(parameter.ParameterType.GetElementType()!);
            return ValueOf(method.ReturnType);
        }

        private static object? ValueOf(Type type)
        {
            if (type == typeof(void))
                return null;
            if (type == typeof(string))
                return "";
            if (type == typeof(Task))
                return Task.CompletedTask;
            if (type.IsValueType)
                return Activator.CreateInstance(type);
            if (type.IsArray)
                return Array.CreateInstanceFromArrayType(type, 0);
            if (type == typeof(IEnumerator))
                return Array.Empty<object>().GetEnumerator();
            Type[] collections = type.GenericTypeArguments switch
            {
                [var item] => [typeof(List<>).MakeGenericType(item), typeof(HashSet<>).MakeGenericType(item)],
                [var key, var value] => [typeof(Dictionary<,>).MakeGenericType(key, value)],
                _ => [],
            };
            return Array.Find(collections, type.IsAssignableFrom) is { } collection ? Activator.CreateInstance(collection) : null;
        }
    }
}
