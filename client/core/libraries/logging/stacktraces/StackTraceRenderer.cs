/*
 * Decides for each severity whether a log line gets a stack trace. Render checks a table of
 * switches kept with the current Stage, and only then lets the subclass's AppendStackTrace write.
 */
using System.Diagnostics;
using System.Text;

namespace Tessary.Client.Core.Libraries.Logging.StackTraces;

/// <summary>Adds a stack trace to a log line. Called from every thread that logs.</summary>
[StackTraceHidden]
public abstract class StackTraceRenderer
{
    private static bool[] Disabled => Stage.Current.Get<State>().DisabledBySeverity;

    public static void SetStackTraceEnabled(LogSeverity logType, bool enabled) => Disabled[(int)logType] = !enabled;

    public static bool GetStackTraceEnabled(LogSeverity logType) => !Disabled[(int)logType];

    public void Render(LogSeverity logType, StringBuilder builder)
    {
        if (GetStackTraceEnabled(logType))
            AppendStackTrace(builder);
    }

    protected abstract void AppendStackTrace(StringBuilder builder);

    private sealed class State
    {
        /// <summary>
        /// A new array holds only false, so traces start enabled for the severities.
        /// </summary>
        public bool[] DisabledBySeverity { get; } = new bool[Enum.GetValues<LogSeverity>().Length];
    }
}
