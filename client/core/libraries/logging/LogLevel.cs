/*
 * Lists the levels by rising severity; their numeric values index the handler arrays of
 * CoreLogger.
 */
namespace Tessary.Client.Core.Libraries.Logging;

public enum LogLevel
{
    Verbose,
    Log,
    Info,
    Warning,
    Error,
    Exception,
}
