using Tessary.Platform.Injection;

namespace Tessary.Platform.Signals;

/// <summary>
/// A request that a method of a controller carries out. One line declares a command: <c>class CollectGiftCommand : Command;</c>.
/// The container finds or creates the controller when the command is first executed. Exceptions of the controller reach the
/// caller. Executing a command that has no controller is an error.
/// </summary>
public abstract class CommandBase
{
    private Delegate? handler;

    private protected CommandBase()
    {
    }

    public bool IsBound => FindHandler is not null;

    internal Func<Delegate>? FindHandler
    {
        get;
        set
        {
            field = value;
            handler = null;
        }
    }

    /// <summary>The container that made the command.</summary>
    internal Container? Container { get; set; }

    private protected THandler? Handler<THandler>() where THandler : Delegate
    {
        if (FindHandler is null)
            Container?.RefuseUnbound(GetType());
        return (THandler?)(handler ??= FindHandler?.Invoke());
    }
}

/// <inheritdoc/>
public abstract class Command : CommandBase
{
    public void Execute() => Handler<Action>()?.Invoke();
}

/// <inheritdoc/>
public abstract class Command<T1> : CommandBase
{
    public void Execute(T1 value) => Handler<Action<T1>>()?.Invoke(value);
}

/// <inheritdoc/>
public abstract class Command<T1, T2> : CommandBase
{
    public void Execute(T1 first, T2 second) => Handler<Action<T1, T2>>()?.Invoke(first, second);
}

/// <inheritdoc/>
public abstract class Command<T1, T2, T3> : CommandBase
{
    public void Execute(T1 first, T2 second, T3 third) => Handler<Action<T1, T2, T3>>()?.Invoke(first, second, third);
}

/// <inheritdoc/>
public abstract class Command<T1, T2, T3, T4> : CommandBase
{
    public void Execute(T1 first, T2 second, T3 third, T4 fourth) =>
        Handler<Action<T1, T2, T3, T4>>()?.Invoke(first, second, third, fourth);
}
