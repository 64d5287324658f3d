using System.Diagnostics;

namespace Tessary.Client.Core.Frame.Tracking.CrashReports;

/// <summary>An error for the crash reports. Its stack trace begins with a frame that is named after the error.</summary>
public sealed class ModifiedException(string name, string reason, Exception? exception) : Exception($"{name} - {reason}")
{
    private const string FAKE_STACK_TRACE_START = "   at ";
    private const string FAKE_STACK_TRACE_METHOD = ".ReportCustomException()";

    private readonly string? cause = exception is null ? null : $"{exception.GetType()}: {exception.Message}";

    /// <summary>
    /// Begins with an invented frame that names the error. After that comes the stack trace of the given exception. Without one,
    /// the stack trace of the current thread is used.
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
