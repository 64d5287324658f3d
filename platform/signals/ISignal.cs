namespace Tessary.Platform.Signals;

/// <summary>The listener's side of any signal without a value.</summary>
public interface ISignal
{
    /// <summary>Adds the handler; one that is added twice is called twice.</summary>
    void Listen(Action handler);

    /// <summary>Takes back one registration of an equal handler, if there is one.</summary>
    void Unlisten(Action handler);
}

/// <summary>The listener's side of any signal with one value.</summary>
public interface ISignal<T1>
{
    void Listen(Action<T1> handler);

    void Unlisten(Action<T1> handler);
}

/// <summary>The listener's side of any signal with two values.</summary>
public interface ISignal<T1, T2>
{
    void Listen(Action<T1, T2> handler);

    void Unlisten(Action<T1, T2> handler);
}

/// <summary>The listener's side of any signal with three values.</summary>
public interface ISignal<T1, T2, T3>
{
    void Listen(Action<T1, T2, T3> handler);

    void Unlisten(Action<T1, T2, T3> handler);
}

/// <summary>Marks the triggers of all signals.</summary>
internal interface ITrigger;
