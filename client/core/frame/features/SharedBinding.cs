using Tessary.Client.Core.Content.StaticData;

namespace Tessary.Client.Core.Frame.Features;

/// <summary>The one instance of a class, being bound to the contracts through which others reach it.</summary>
public sealed class SharedBinding<T> where T : class
{
    private readonly Container container;
    private readonly string? instance;
    private Binding? last;

    internal SharedBinding(Container container, string? instance) => (this.container, this.instance) = (container, instance);

    private Binding Last =>
        last ?? throw new InjectionException($"Bind {typeof(T).Name} to a contract first, with As or AsSelf.");

    /// <param name="onlyFor">The classes that may have it, with their subclasses; everybody if there are none.</param>
    public SharedBinding<T> As<TContract>(params Type[] onlyFor) where TContract : class
    {
        last = container.Bind(typeof(TContract), typeof(T), instance).OnlyFor(onlyFor);
        return this;
    }

    /// <inheritdoc cref="As{TContract}"/>
    public SharedBinding<T> AsSelf(params Type[] onlyFor) => As<T>(onlyFor);

    /// <summary>Has that controller load its static table at every login, empty this model and fill it anew.</summary>
    public SharedBinding<T> FilledBy<TController>() where TController : StaticDataController
    {
        container.Bind<StaticDataController>().To<TController>();
        return As<InvalidatableModel>(typeof(TController));
    }

    /// <summary>The contract just bound answers only those who ask with this id.</summary>
    public SharedBinding<T> WithId(string id)
    {
        Last.WithId(id);
        return this;
    }

    /// <summary>Makes the instance when the container starts.</summary>
    public SharedBinding<T> NonLazy()
    {
        Last.NonLazy();
        return this;
    }
}
