using System.Runtime.CompilerServices;
using Tessary.Client.Core.Content.StaticData;

namespace Tessary.Client.Core.Frame.Features;

/// <summary>The one instance of a class, being bound to the contracts through which others reach it.</summary>
public sealed class SharedBinding
{
    private readonly Container container;
    private readonly Type type;
    private readonly string? instance;
    private Binding? last;

    internal SharedBinding(Container container, Type type, string? instance) =>
        (this.container, this.type, this.instance) = (container, type, instance);

    private Binding Last =>
        last ?? throw new InjectionException($"Bind {type.Name} to a contract first, with As or AsSelf.");

    /// <param name="onlyFor">The classes that may have it, with their subclasses; everybody if there are none.</param>
    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    public SharedBinding As<TContract>(params Type[] onlyFor) where TContract : class => As(typeof(TContract), onlyFor);

    /// <inheritdoc cref="As{TContract}"/>
    public SharedBinding AsSelf(params Type[] onlyFor) => As(type, onlyFor);

    /// <summary>Has that controller load its static table at every login, empty this model and fill it anew.</summary>
    public SharedBinding FilledBy<TController>() where TController : StaticDataController
    {
        container.Bind<StaticDataController>().To<TController>();
        return As<InvalidatableModel>(typeof(TController));
    }

    /// <summary>The contract just bound answers only those who ask with this id.</summary>
    public SharedBinding WithId(string id)
    {
        Last.WithId(id);
        return this;
    }

    /// <summary>Makes the instance when the container starts.</summary>
    public SharedBinding NonLazy()
    {
        Last.NonLazy();
        return this;
    }

    private SharedBinding As(Type contract, Type[] onlyFor)
    {
        last = container.Bind(contract, type, instance).OnlyFor(onlyFor);
        return this;
    }
}
