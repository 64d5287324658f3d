using System.Runtime.CompilerServices;
using Tessary.Client.Core.Content.StaticData;

namespace Tessary.Client.Core.Frame.Features;

/// <summary>
/// Registers a class in the container under one or more types. All classes that ask for one of these types share a single
/// instance.
/// </summary>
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

    /// <param name="onlyFor">The classes, with their subclasses, that get access. By default, all classes do.</param>
    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    public SharedBinding As<TContract>(params Type[] onlyFor) where TContract : class => As(typeof(TContract), onlyFor);

    /// <inheritdoc cref="As{TContract}"/>
    public SharedBinding AsSelf(params Type[] onlyFor) => As(type, onlyFor);

    /// <summary>Makes the controller load its table at every login and fill this model with it.</summary>
    public SharedBinding FilledBy<TController>() where TController : StaticDataController
    {
        container.Bind<StaticDataController>().To<TController>();
        return As<InvalidatableModel>(typeof(TController));
    }

    /// <summary>
    /// Adds an id to the type that was bound last. Only classes that ask for the type with this id receive the instance.
    /// </summary>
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
