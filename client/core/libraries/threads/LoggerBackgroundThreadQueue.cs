/*
 * Log tag for the messages of the background thread queue.
 */
namespace Tessary.Client.Core.Libraries.Threads;

[LoggerTag]
public enum LoggerBackgroundThreadQueue
{
    BackgroundThreadQueue_Service,
}
