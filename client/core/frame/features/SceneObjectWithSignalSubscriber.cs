using Tessary.Client.Core.Communication.Requests;
using Tessary.Client.Core.Frame.Sprites;

namespace Tessary.Client.Core.Frame.Features;

/// <summary>
/// A component whose subscriptions end when it is destroyed. Overrides of <see cref="OnDestroy"/> must call the base method.
/// </summary>
public abstract class SceneObjectWithSignalSubscriber : Component
{
    private readonly SignalSubscriber signalSubscriber = new();
    private AsyncResourceSpriteLoader? spriteLoader;

    /// <summary>Set before the injection methods of derived classes run.</summary>
    [field: Inject]
    protected Container Container { get; private set; } = null!;

    public void Subscribe(ISignal signal, Action action) => signalSubscriber.Subscribe(signal, action);

    public void Subscribe<T1>(ISignal<T1> signal, Action<T1> action) => signalSubscriber.Subscribe(signal, action);

    public void Subscribe<T1, T2>(ISignal<T1, T2> signal, Action<T1, T2> action) => signalSubscriber.Subscribe(signal, action);

    public void Subscribe<T1, T2, T3>(ISignal<T1, T2, T3> signal, Action<T1, T2, T3> action) =>
        signalSubscriber.Subscribe(signal, action);

    public void Unsubscribe(ISignal signal, Action action) => signalSubscriber.Unsubscribe(signal, action);

    public void Unsubscribe<T1>(ISignal<T1> signal, Action<T1> action) => signalSubscriber.Unsubscribe(signal, action);

    public void Unsubscribe<T1, T2>(ISignal<T1, T2> signal, Action<T1, T2> action) =>
        signalSubscriber.Unsubscribe(signal, action);

    public void Unsubscribe<T1, T2, T3>(ISignal<T1, T2, T3> signal, Action<T1, T2, T3> action) =>
        signalSubscriber.Unsubscribe(signal, action);

    public void UnsubscribeAllSignals() => signalSubscriber.UnsubscribeAll();

    /// <summary>Sets the sprite once no scene is loading, unless this component has been destroyed by then.</summary>
    public void LoadSpriteForImageAfterSceneLoad(Image image, Func<Sprite?> method)
    {
        spriteLoader ??= new AsyncResourceSpriteLoader(Container.Resolve<ICoroutineService>());
        spriteLoader.LoadAndSetResourceAfterSceneLoad(image, method);
    }

    /// <summary>
    /// Runs an action that sends requests. If the server refuses one of these requests, calls <paramref name="onRefused"/>,
    /// unless this component has been destroyed by then.
    /// </summary>
    protected void Attempt(Action ask, Action onRefused) => RequestOwners.Current.Attempt(ask, () =>
    {
        if (!IsDestroyed)
            onRefused();
    });

    protected override void OnDestroy()
    {
        UnsubscribeAllSignals();
        spriteLoader?.StopLoadingAllImages();
    }
}
