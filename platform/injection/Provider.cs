namespace Tessary.Platform.Injection;

/// <summary>
/// Makes an instance in two steps: constructs the object, then fills its members that are marked with
/// <see cref="InjectAttribute"/>. So two shared instances can refer to each other in marked members. Constructors that need each
/// other are an error.
/// </summary>
internal sealed class Provider(Type type, Func<object> construct, Action<object>? inject = null, bool shared = true)
{
    [ThreadStatic]
    private static List<Provider>? constructing;

    private object? instance;
    private bool injected;

    public bool IsShared => shared;

    public Type Type => type;

    /// <summary>Whether the container constructs the instance. False if other code creates it.</summary>
    public bool IsConstructed => inject is not null;

    public static Provider Of(object instance) => new(instance.GetType(), () => instance);

    public object Get()
    {
        var result = GetUninjected();
        if (injected)
            return result;
        injected = shared;
        try
        {
            inject?.Invoke(result);
            return result;
        }
        catch
        {
            // Marks the instance as not injected. So the next request tries again, instead of returning a half-injected instance.
            injected = false;
            throw;
        }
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
                $"Constructors need each other: {string.Join(" → ", circle)}. "
                + "Take one of them as Lazy<T>, or all in [Inject] methods.");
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
