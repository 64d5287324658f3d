using System.Runtime.CompilerServices;

namespace Tessary.Client.Core.Frame.Features;

/// <summary>Wires one feature into the container: its signals, then its commands, its models and its controllers.</summary>
/// <example><code>
/// Signal&lt;GiftChangedSignal&gt;().FiredBy&lt;GiftModel&gt;();
/// Command&lt;CollectGiftCommand&gt;().To((GiftController c) => c.Collect);
/// Model&lt;GiftModel&gt;().As&lt;IGiftDataProvider&gt;().As&lt;IGiftSetters&gt;(onlyFor: typeof(GiftController));
/// Controller&lt;GiftController&gt;();
/// </code></example>
/// <remarks>
/// The words are inlined: otherwise the runtime makes each of them anew for each of a thousand classes, whenever the game starts.
/// </remarks>
public abstract class QuorConfigurationMapping
{
    /// <summary>For the rare binding that the words below cannot express.</summary>
    protected Container Container { get; private set; } = null!;

    public virtual void Install(Container container)
    {
        Container = container;
        BindSignals();
        BindCommands();
        BindModels();
        BindControllers();
    }

    protected virtual void BindSignals()
    {
    }

    protected virtual void BindCommands()
    {
    }

    protected virtual void BindModels()
    {
    }

    protected virtual void BindControllers()
    {
    }

    /// <summary>Declares a signal that this feature fires.</summary>
    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    protected SignalBinding Signal<TSignal>() where TSignal : SignalBase => Container.BindSignal(typeof(TSignal));

    /// <summary>Ties a command to a controller, which needs no binding of its own and is made by the first execution.</summary>
    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    protected TCommand Command<TCommand>() where TCommand : CommandBase => (TCommand)Container.Resolve(typeof(TCommand));

    /// <summary>One instance, made on first use and reached only through the contracts that follow.</summary>
    /// <param name="instance">Tells several instances of one class apart.</param>
    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    protected SharedBinding Model<TModel>(string? instance = null) where TModel : class =>
        new(Container, typeof(TModel), instance);

    /// <summary>One instance, bound as its own class and made when the container starts.</summary>
    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    protected SharedBinding Controller<TController>() where TController : class =>
        LazyController<TController>().NonLazy();

    /// <summary>
    /// One instance, bound as its own class and made on first use: until then it hears no signal and no response.
    /// </summary>
    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    protected SharedBinding LazyController<TController>() where TController : class => Model<TController>().AsSelf();

    /// <summary>Makes the component now, on a node that survives scene loads; it is injected when the container starts.</summary>
    protected void BindLivingSceneNode<TContract, TComponent>(string nodeName)
        where TContract : class where TComponent : Component, TContract, new()
    {
        var node = new Node(nodeName);
        node.KeepAcrossScenes();
        var component = node.Add<TComponent>();
        Container.Bind<TContract>().ToInstance(component);
        InjectAtStart(node);
    }

    /// <summary>Injects a node's components once every mapping is installed, so that they may need later features.</summary>
    protected void InjectAtStart(Node node) => Container.Bind<Node>().ToMethod(container =>
    {
        container.InjectTree(node);
        return node;
    }).OnlyFor<QuorConfigurationMapping>().NonLazy();
}
