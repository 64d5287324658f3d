namespace Tessary.Platform.Injection;

/// <summary>Says where instances of a contract come from. All but <see cref="ToFresh{T}"/> give one shared instance.</summary>
public readonly struct Binder<TContract> where TContract : class
{
    private readonly Container container;

    internal Binder(Container container) => this.container = container;

    /// <summary>
    /// The one instance of that class, shared with every other contract bound to it. A component gets a new persistent node.
    /// </summary>
    /// <param name="instance">Tells several shared instances of one class apart.</param>
    public Binding To<T>(string? instance = null) where T : class, TContract => Add(container.Shared(typeof(T), instance));

    /// <inheritdoc cref="To{T}"/>
    public Binding ToSelf() => To<TContract>();

    /// <summary>A new instance for every receiver.</summary>
    public Binding ToFresh<T>() where T : class, TContract => Add(container.Fresh(typeof(T)));

    /// <summary>An object that exists already; it is not injected.</summary>
    public Binding ToInstance(TContract instance) => Add(Provider.Of(instance));

    /// <summary>Whatever the method gives at its one call; the result is not injected.</summary>
    public Binding ToMethod(Func<Container, TContract> make)
    {
        var owner = container;
        return Add(new Provider(typeof(TContract), () => make(owner)));
    }

    /// <summary>
    /// A component of a persistent, injected copy of the template, shared with every other contract bound to it.
    /// </summary>
    public Binding ToTemplate(Template template)
    {
        var copy = container.SharedCopy(template);
        return Add(new Provider(typeof(TContract), () => Find((Node)copy.GetUninjected()), _ => copy.Get()));
    }

    private static TContract Find(Node node) => node.GetInChildren<TContract>(includeInactive: true)
        ?? throw new InjectionException($"{node} has no {typeof(TContract).Name}.");

    private Binding Add(Provider provider) => container.Add(typeof(TContract), provider);
}
