namespace Tessary.Platform.Signals;

/// <summary>
/// Tells its listeners that something has happened. One line declares a signal:
/// <c>class GiftChangedSignal : Signal&lt;GiftChangedSignal&gt;;</c>. To listen to the signal, a class gets the signal itself by
/// injection. To fire the signal, a class gets its <see cref="Trigger"/> by injection.
/// </summary>
public abstract class Signal<TSelf> : SignalBase, ISignal where TSelf : Signal<TSelf>
{
    public void Listen(Action handler) => Add(handler);

    public void Unlisten(Action handler) => Remove(handler);

    public sealed class Trigger(TSelf signal) : ITrigger
    {
        public void Fire() => signal.Deliver<Action, int>(0, static (handler, _) => handler());
    }
}

/// <summary>A signal with one value: <c>class ScoreSignal : Signal&lt;ScoreSignal, int&gt;;</c>.</summary>
public abstract class Signal<TSelf, T1> : SignalBase, ISignal<T1> where TSelf : Signal<TSelf, T1>
{
    public void Listen(Action<T1> handler) => Add(handler);

    public void Unlisten(Action<T1> handler) => Remove(handler);

    public sealed class Trigger(TSelf signal) : ITrigger
    {
        public void Fire(T1 value) => signal.Deliver<Action<T1>, T1>(value, static (handler, value) => handler(value));
    }
}

/// <summary>A signal with two values.</summary>
public abstract class Signal<TSelf, T1, T2> : SignalBase, ISignal<T1, T2> where TSelf : Signal<TSelf, T1, T2>
{
    public void Listen(Action<T1, T2> handler) => Add(handler);

    public void Unlisten(Action<T1, T2> handler) => Remove(handler);

    public sealed class Trigger(TSelf signal) : ITrigger
    {
        public void Fire(T1 first, T2 second) => signal.Deliver<Action<T1, T2>, (T1, T2)>(
            (first, second), static (handler, values) => handler(values.Item1, values.Item2));
    }
}

/// <summary>A signal with three values.</summary>
public abstract class Signal<TSelf, T1, T2, T3> : SignalBase, ISignal<T1, T2, T3> where TSelf : Signal<TSelf, T1, T2, T3>
{
    public void Listen(Action<T1, T2, T3> handler) => Add(handler);

    public void Unlisten(Action<T1, T2, T3> handler) => Remove(handler);

    public sealed class Trigger(TSelf signal) : ITrigger
    {
        public void Fire(T1 first, T2 second, T3 third) => signal.Deliver<Action<T1, T2, T3>, (T1, T2, T3)>(
            (first, second, third), static (handler, values) => handler(values.Item1, values.Item2, values.Item3));
    }
}
