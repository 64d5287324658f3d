using System.Collections;
using System.Reflection;

namespace Tessary.Platform.Injection;

/// <summary>
/// Lets features arrive one by one: an interface that nobody has bound yet is played by a generated object that does nothing and
/// answers with zero, false, null, empty text or an empty collection. Each names itself once in the log.
/// </summary>
public sealed class StandIns
{
    private readonly Dictionary<Type, Provider> made = [];
    private readonly SortedSet<string> names = [];

    /// <summary>The interfaces that were stood in for and the unbound commands that were executed.</summary>
    public IReadOnlyCollection<string> Names => names;

    internal Provider For(Type contract)
    {
        if (made.TryGetValue(contract, out var provider))
            return provider;
        Note(contract);
        return made[contract] = Provider.Of(DispatchProxy.Create(contract, typeof(Neutral)));
    }

    internal void Note(Type type)
    {
        if (names.Add(type.Name))
            Log.Info($"{type.Name} is not bound; a neutral stand-in takes its place.");
    }

    // Not sealed: the generated classes derive from it.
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
