namespace Tessary.Client.Core.Libraries.Threads;

public interface IBackgroundExecutor
{
    /// <summary>Queues the action; callable from any thread.</summary>
    void ExecuteAction(Action action);
}
