namespace Tessary.Client.Core.Libraries.Threads;

public interface IMainThreadChecker
{
    bool IsOnMainThread();
}

/// <summary>Regards the thread that creates this component as the main thread.</summary>
public sealed class MainThreadChecker : Component, IMainThreadChecker
{
    private readonly Thread mainThread = Thread.CurrentThread;

    public bool IsOnMainThread() => Thread.CurrentThread == mainThread;
}
