using Tessary.Platform.Signals;

namespace Tessary.Platform.Injection;

/// <summary>A command that is about to get its controller method.</summary>
public interface ICommandBinding<out TCommand> where TCommand : CommandBase
{
    TCommand Command { get; }

    Container Container { get; }
}

/// <summary>
/// Ties a command to a method of the one instance of a controller, with the values checked by the compiler:
/// <c>BindCommand&lt;CollectGiftCommand&gt;().To((GiftController c) =&gt; c.Collect)</c>.
/// </summary>
public static class CommandBinding
{
    public static void To<TController>(this ICommandBinding<Command> binding, Func<TController, Action> method)
        where TController : class => Tie(binding, method);

    public static void To<TController, T1>(this ICommandBinding<Command<T1>> binding, Func<TController, Action<T1>> method)
        where TController : class => Tie(binding, method);

    public static void To<TController, T1, T2>(
        this ICommandBinding<Command<T1, T2>> binding, Func<TController, Action<T1, T2>> method)
        where TController : class => Tie(binding, method);

    public static void To<TController, T1, T2, T3>(
        this ICommandBinding<Command<T1, T2, T3>> binding, Func<TController, Action<T1, T2, T3>> method)
        where TController : class => Tie(binding, method);

    public static void To<TController, T1, T2, T3, T4>(
        this ICommandBinding<Command<T1, T2, T3, T4>> binding, Func<TController, Action<T1, T2, T3, T4>> method)
        where TController : class => Tie(binding, method);

    private static void Tie<TController>(ICommandBinding<CommandBase> binding, Func<TController, Delegate> method)
        where TController : class => binding.Command.FindHandler = () =>
            method(binding.Container.ResolveController<TController>());

    internal sealed record Of<TCommand>(TCommand Command, Container Container)
        : ICommandBinding<TCommand> where TCommand : CommandBase;
}
