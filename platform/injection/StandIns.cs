using System.Collections;
using System.Reflection;

namespace Tessary.Platform.Injection;

/// <summary>
/// Lets features arrive one by one: an interface marked as <see cref="UnbuiltAttribute">unbuilt</see> is played by a generated
/// object that does nothing and answers with zero, false, null, empty text or an empty collection.
/// </summary>
public sealed class StandIns
{
    private readonly Dictionary<Type, Provider> made = [];

    /// <summary>Whether they also play contracts without that mark, as in a test of one part on its own.</summary>
    public bool ForEverything { get; set; }

    public static T Of<T>() where T : class => (T)Make(typeof(T));

    internal Provider For(Type contract) =>
        made.TryGetValue(contract, out var provider) ? provider : made[contract] = Provider.Of(Make(contract));

    internal bool MayPlay(Type contract) => ForEverything || contract.IsDefined(typeof(UnbuiltAttribute), inherit: false);

    internal void RequireMark(Type command)
    {
        if (!MayPlay(command))
            throw new InjectionException($"{command.Name} is executed, but no installer binds it to a controller.");
    }

    private static object Make(Type contract) => DispatchProxy.Create(contract, typeof(Neutral));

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
