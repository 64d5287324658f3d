namespace Tessary.Platform.Signals;

/// <summary>Adds and removes the handlers of a signal that has no value.</summary>
public interface ISignal
{
    /// <summary>Adds a handler. A handler that was added twice is called twice.</summary>
    void Listen(Action handler);

    /// <summary>Removes a handler. If the handler was added twice, it is still called once.</summary>
    void Unlisten(Action handler);
}

/// <summary>Adds and removes the handlers of a signal with one value.</summary>
public interface ISignal<T1>
{
    void Listen(Action<T1> handler);

    void Unlisten(Action<T1> handler);
}

/// <summary>Adds and removes the handlers of a signal with two values.</summary>
public interface ISignal<T1, T2>
{
    void Listen(Action<T1, T2> handler);

    void Unlisten(Action<T1, T2> handler);
}

/// <summary>Adds and removes the handlers of a signal with three values.</summary>
public interface ISignal<T1, T2, T3>
{
    void Listen(Action<T1, T2, T3> handler);

    void Unlisten(Action<T1, T2, T3> handler);
}

/// <summary>
/// The <c>Trigger</c> classes of all signals implement this interface, so that the container can recognise them.
/// </summary>
internal interface ITrigger;
