/*
 * Lets code ask whether it is running on the main thread.
 */
namespace Tessary.Client.Core.Libraries.Threads;

public interface IMainThreadChecker
{
    bool IsOnMainThread();
}
