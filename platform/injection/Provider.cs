namespace Tessary.Platform.Injection;

/// <summary>
/// Makes an instance in two steps. A shared instance is handed out as soon as it is constructed, so two objects may name each
/// other in their marked members; only constructors must not form a circle.
/// </summary>
internal sealed class Provider(Type type, Func<object> construct, Action<object>? inject = null, bool shared = true)
{
    [ThreadStatic]
    private static List<Provider>? constructing;

    private object? instance;
    private bool injected;

    public bool IsShared => shared;

    private Type Type => type;

    public static Provider Of(object instance) => new(instance.GetType(), () => instance);

    public object Get()
    {
        var result = GetUninjected();
        if (!injected)
        {
            injected = shared;
            inject?.Invoke(result);
        }

        return result;
    }

    public object GetUninjected()
    {
        if (instance is not null)
            return instance;
        var chain = constructing ??= [];
        if (chain.Contains(this))
        {
            var circle = chain.SkipWhile(other => other != this).Append(this).Select(provider => provider.Type.Name);
            throw new InjectionException(
                $"Constructors need each other: {string.Join(" → ", circle)}. Take one of them as Lazy<T> or in an [Inject] method.");
        }

        chain.Add(this);
        try
        {
            var made = construct();
            instance = shared ? made : null;
            return made;
        }
        finally
        {
            chain.RemoveAt(chain.Count - 1);
        }
    }
}
