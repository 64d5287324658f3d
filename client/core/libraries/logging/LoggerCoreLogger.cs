/*
 * Names the tag that CoreLogger gives to lines logged without one.
 */
namespace Tessary.Client.Core.Libraries.Logging;

[LoggerTag]
public enum LoggerCoreLogger
{
    CoreLogger_General,
}
