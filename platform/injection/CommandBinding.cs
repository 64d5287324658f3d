using Tessary.Platform.Signals;

namespace Tessary.Platform.Injection;

/// <summary>
/// Connects a command to the method of a controller that carries it out. The compiler checks that the method has the right
/// parameters. For example: <c>BindCommand&lt;CollectGiftCommand&gt;().To((GiftController c) =&gt; c.Collect)</c>.
/// </summary>
public static class CommandBinding
{
    public static void To<TController>(this Command command, Func<TController, Action> method)
        where TController : class => Tie(command, method);

    public static void To<TController, T1>(this Command<T1> command, Func<TController, Action<T1>> method)
        where TController : class => Tie(command, method);

    public static void To<TController, T1, T2>(
        this Command<T1, T2> command, Func<TController, Action<T1, T2>> method)
        where TController : class => Tie(command, method);

    public static void To<TController, T1, T2, T3>(
        this Command<T1, T2, T3> command, Func<TController, Action<T1, T2, T3>> method)
        where TController : class => Tie(command, method);

    public static void To<TController, T1, T2, T3, T4>(
        this Command<T1, T2, T3, T4> command, Func<TController, Action<T1, T2, T3, T4>> method)
        where TController : class => Tie(command, method);

    private static void Tie<TController>(CommandBase command, Func<TController, Delegate> method)
        where TController : class => command.FindHandler = () => method(command.Container!.ResolveController<TController>());
}
