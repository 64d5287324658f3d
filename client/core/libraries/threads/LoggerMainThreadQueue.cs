/*
 * Log tag under which MainThreadQueueService reports exceptions from queued actions.
 */
namespace Tessary.Client.Core.Libraries.Threads;

[LoggerTag]
public enum LoggerMainThreadQueue
{
    MainThreadQueue_Service,
}
