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
/// The binding methods are inlined. Otherwise, at every start of the game, the runtime would have to prepare each of these
/// generic methods for each of a thousand classes.
/// </remarks>
public abstract class QuorConfigurationMapping
{
    /// <summary>For the rare bindings that the methods below cannot express.</summary>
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

    /// <summary>
    /// Begins the binding of a command. <c>To</c> then names the method of a controller that carries out the command. The
    /// controller needs no binding of its own and is created when the command is first executed.
    /// </summary>
    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    protected TCommand Command<TCommand>() where TCommand : CommandBase => (TCommand)Container.Resolve(typeof(TCommand));

    /// <summary>
    /// Binds a shared instance of a class, created on first use. Call <c>As</c> on the result to choose the interface through
    /// which other classes receive the instance.
    /// </summary>
    /// <param name="instance">A name for the instance, needed only if the class has several.</param>
    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    protected SharedBinding Model<TModel>(string? instance = null) where TModel : class =>
        new(Container, typeof(TModel), instance);

    /// <summary>Binds a single instance of a class under its own type. It is created when the container starts.</summary>
    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    protected SharedBinding Controller<TController>() where TController : class =>
        LazyController<TController>().NonLazy();

    /// <summary>
    /// Binds a single instance of a class under its own type. The instance is created on first use, and receives no signals and
    /// no responses until then.
    /// </summary>
    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    protected SharedBinding LazyController<TController>() where TController : class => Model<TController>().AsSelf();

    /// <summary>
    /// Creates a component on a node that survives scene loads. The component is injected when the container starts.
    /// </summary>
    protected void BindLivingSceneNode<TContract, TComponent>(string nodeName)
        where TContract : class where TComponent : Component, TContract, new()
    {
        var node = new Node(nodeName);
        node.KeepAcrossScenes();
        var component = node.Add<TComponent>();
        Container.Bind<TContract>().ToInstance(component);
        InjectAtStart(node);
    }

    /// <summary>Injects a node's components once all features are installed, because they may depend on any feature.</summary>
    protected void InjectAtStart(Node node) => Container.Bind<Node>().ToMethod(container =>
    {
        container.InjectTree(node);
        return node;
    }).OnlyFor<QuorConfigurationMapping>().NonLazy();
}
