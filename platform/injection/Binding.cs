namespace Tessary.Platform.Injection;

/// <summary>What a container answers when asked for one type, and to whom.</summary>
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
    /// Restricts the binding to objects of these classes and their subclasses. They then get this binding rather than one without
    /// such a restriction.
    /// </summary>
    public Binding OnlyFor(params Type[] receivers)
    {
        Receivers = [.. Receivers, .. receivers];
        container.BindingsChanged();
        return this;
    }

    /// <inheritdoc cref="OnlyFor(Type[])"/>
    public Binding OnlyFor<TReceiver>() => OnlyFor(typeof(TReceiver));

    /// <summary>Makes the instance when the container starts instead of on first use.</summary>
    public Binding NonLazy()
    {
        container.CreateAtStart(Provider);
        return this;
    }
}
