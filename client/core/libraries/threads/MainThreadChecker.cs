namespace Tessary.Client.Core.Libraries.Threads;

public interface IMainThreadChecker
{
    bool IsOnMainThread();
}

/// <summary>Takes the thread that made it for the main thread.</summary>
public sealed class MainThreadChecker : Component, IMainThreadChecker
{
    private readonly Thread mainThread = Thread.CurrentThread;

    public bool IsOnMainThread() => Thread.CurrentThread == mainThread;
}
