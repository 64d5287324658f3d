namespace Tessary.Platform.Injection;

/// <summary>
/// Tells a container which object to use for a contract, which is the class or interface that other code asks for. All methods
/// except <see cref="ToFresh{T}"/> bind to one shared instance.
/// </summary>
public readonly struct Binder<TContract> where TContract : class
{
    private readonly Container container;

    internal Binder(Container container) => this.container = container;

    /// <summary>
    /// Binds to one instance of the class, which is shared with every other contract that is bound to this class. If the class is
    /// a component, it is created on a new node that survives scene loads.
    /// </summary>
    /// <param name="instance">A name that tells several shared instances of one class apart.</param>
    public Binding To<T>(string? instance = null) where T : class, TContract => Add(container.Shared(typeof(T), instance));

    /// <inheritdoc cref="To{T}"/>
    public Binding ToSelf() => To<TContract>();

    /// <summary>Binds to a new instance for every object that asks for one.</summary>
    public Binding ToFresh<T>() where T : class, TContract => Add(container.Fresh(typeof(T)));

    /// <summary>Binds to an existing object. The container does not inject anything into the object.</summary>
    public Binding ToInstance(TContract instance) => Add(Provider.Of(instance));

    /// <summary>
    /// Binds to the object that the method returns. The method is called once, when the object is first needed. The container
    /// does not inject anything into the object.
    /// </summary>
    public Binding ToMethod(Func<Container, TContract> make)
    {
        var owner = container;
        return Add(new Provider(typeof(TContract), () => make(owner)));
    }

    /// <summary>
    /// Binds to a component in a copy of the template. Every other contract that is bound to this template shares the same copy,
    /// which survives scene loads.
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
