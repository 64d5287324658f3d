namespace Tessary.Platform.Injection;

/// <summary>Decides which object a container provides for one type, and which classes can get the object.</summary>
public sealed class Binding
{
    private readonly Container container;

    internal Binding(Container container, Provider provider)
    {
        this.container = container;
        Provider = provider;
    }

    internal Provider Provider { get; }

    internal string? Id { get; private set; }

    internal Type[] Receivers { get; private set; } = [];

    /// <summary>Restricts the binding to requests with this id.</summary>
    public Binding WithId(string id)
    {
        Id = id;
        container.BindingsChanged();
        return this;
    }

    /// <summary>
    /// Lets only these classes and their subclasses get the bound object. For these classes, this binding takes precedence over a
    /// binding without such a restriction.
    /// </summary>
    public Binding OnlyFor(params Type[] receivers)
    {
        Receivers = [.. Receivers, .. receivers];
        container.BindingsChanged();
        return this;
    }

    /// <inheritdoc cref="OnlyFor(Type[])"/>
    public Binding OnlyFor<TReceiver>() => OnlyFor(typeof(TReceiver));

    /// <summary>Creates the instance as soon as all bindings are installed, instead of on first use.</summary>
    public Binding NonLazy()
    {
        container.CreateAtStart(Provider);
        return this;
    }
}
