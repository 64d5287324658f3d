using System.Diagnostics;

namespace Tessary.Client.Core.Frame.Tracking.CrashReports;

/// <summary>A recorded error as the crash reporter gets it: its top frame is named after the error's key.</summary>
public sealed class ModifiedException(string name, string reason, Exception? exception) : Exception($"{name} - {reason}")
{
    private const string FAKE_STACK_TRACE_START = "   at ";
    private const string FAKE_STACK_TRACE_METHOD = ".ReportCustomException()";

    private readonly string? cause = exception is null ? null : $"{exception.GetType()}: {exception.Message}";

    /// <summary>
    /// Begins with a made-up frame that names the error. The given exception's stack trace follows or, if there is none, that of
    /// the current thread.
    /// </summary>
    public override string StackTrace { get; } =
        FAKE_STACK_TRACE_START + name + FAKE_STACK_TRACE_METHOD + Environment.NewLine + TraceOf(exception);

    private static int TruncateStackTraceFrameCount => BuildDefines.IsIOS ? 4 : BuildDefines.IsAndroid ? 5 : 0;

    public override string ToString() =>
        string.Join(Environment.NewLine, cause is null ? [Message, StackTrace] : [Message, cause, StackTrace]);

    private static string TraceOf(Exception? exception)
    {
        if (exception?.StackTrace is { Length: > 0 } own)
            return own;
        try
        {
            return new StackTrace(TruncateStackTraceFrameCount, fNeedFileInfo: true).ToString();
        }
        catch (Exception failure)
        {
            Log.Warning($"Creating stacktrace failed. Exception: {failure.Message}");
            return "";
        }
    }
}
