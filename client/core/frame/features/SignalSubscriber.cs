namespace Tessary.Client.Core.Frame.Features;

/// <summary>
/// Subscribes to signals, and can end all its subscriptions together. A logout does not end them. For the main thread only.
/// </summary>
public class SignalSubscriber : IDisposable
{
    private List<(SignalBase Signal, Delegate Action)>? subscribedSignals;

    /// <summary>A handler that is subscribed twice is called twice.</summary>
    public void Subscribe(ISignal signal, Action action) => signal.Listen(Record(signal, action));

    public void Subscribe<T1>(ISignal<T1> signal, Action<T1> action) => signal.Listen(Record(signal, action));

    public void Subscribe<T1, T2>(ISignal<T1, T2> signal, Action<T1, T2> action) => signal.Listen(Record(signal, action));

    public void Subscribe<T1, T2, T3>(ISignal<T1, T2, T3> signal, Action<T1, T2, T3> action) =>
        signal.Listen(Record(signal, action));

    /// <summary>Ends one subscription of the handler. Does nothing if there is none.</summary>
    public void Unsubscribe(ISignal signal, Action action) => Release(signal, action);

    public void Unsubscribe<T1>(ISignal<T1> signal, Action<T1> action) => Release(signal, action);

    public void Unsubscribe<T1, T2>(ISignal<T1, T2> signal, Action<T1, T2> action) => Release(signal, action);

    public void Unsubscribe<T1, T2, T3>(ISignal<T1, T2, T3> signal, Action<T1, T2, T3> action) => Release(signal, action);

    /// <summary>Ends all subscriptions. New ones can be added afterwards.</summary>
    public void UnsubscribeAll()
    {
        if (subscribedSignals is null)
            return;
        foreach (var (signal, action) in subscribedSignals)
            signal.Remove(action);
        subscribedSignals.Clear();
    }

    /// <summary>
    /// The container disposes the shared instances that it creates. Any other instance must be disposed by its owner.
    /// </summary>
    public virtual void Dispose() => UnsubscribeAll();

    private TAction Record<TAction>(object signal, TAction action) where TAction : Delegate
    {
        (subscribedSignals ??= []).Add(((SignalBase)signal, action));
        return action;
    }

    private void Release(object signal, Delegate action)
    {
        if (subscribedSignals?.Remove(((SignalBase)signal, action)) == true)
            ((SignalBase)signal).Remove(action);
    }
}
