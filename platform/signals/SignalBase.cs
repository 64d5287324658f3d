namespace Tessary.Platform.Signals;

/// <summary>
/// The base class of signals. Firing a signal immediately calls its handlers, in the order in which they were added. If a handler
/// adds another one, the new handler is first called the next time. If a handler removes another one, the removed handler is not
/// called any more. An exception in a handler is logged, and the other handlers still run.
/// </summary>
public abstract class SignalBase
{
    private Registration[] registrations = [];

    private protected SignalBase()
    {
    }

    public int HandlerCount => registrations.Length;

    /// <summary>Removes a handler. If the handler was added several times, removes only the latest.</summary>
    public void Remove(Delegate handler)
    {
        var index = Array.FindLastIndex(registrations, registration => handler.Equals(registration.Handler));
        if (index < 0)
            return;
        registrations[index].Handler = null;
        registrations = [.. registrations.AsSpan(0, index), .. registrations.AsSpan(index + 1)];
    }

    private protected void Add(Delegate handler) => registrations = [.. registrations, new Registration { Handler = handler }];

    private protected void Deliver<THandler, TValues>(TValues values, Action<THandler, TValues> call) where THandler : Delegate
    {
        foreach (var registration in registrations)
        {
            try
            {
                if (registration.Handler is THandler handler)
                    call(handler, values);
            }
            catch (Exception exception)
            {
                Log.Exception(exception, $"A handler of {GetType().Name}");
            }
        }
    }

    private sealed class Registration
    {
        public Delegate? Handler { get; set; }
    }
}
