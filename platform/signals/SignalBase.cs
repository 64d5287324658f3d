namespace Tessary.Platform.Signals;

/// <summary>
/// Calls its handlers at once, oldest first. A handler added during a delivery waits for the next; one removed during it is
/// not called any more; one that throws is logged and the others still run.
/// </summary>
public abstract class SignalBase
{
    private Registration[] registrations = [];

    private protected SignalBase()
    {
    }

    public int HandlerCount => registrations.Length;

    /// <summary>
    /// Removes the latest registration of this handler. Works without knowing the types of the signal's values.
    /// </summary>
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
