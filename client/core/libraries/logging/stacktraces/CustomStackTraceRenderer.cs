/*
 * Captures the current call stack and appends it to a log line, one frame per row.
 * AppendStackTrace skips the logger's inner frames with FindLoggerEntryPointIndex and passes the
 * others to RenderFrame. The three public properties change only how a frame looks, not which
 * frames appear.
 */
using System.Diagnostics;
using System.Text;

namespace Tessary.Client.Core.Libraries.Logging.StackTraces;

/// <summary>
/// Writes a stack trace with line numbers, which begins at the call of the logger. Slower than the other renderers.
/// </summary>
public sealed class CustomStackTraceRenderer : StackTraceRenderer
{
    private const string Indent = "\u00A0\u00A0";

    public bool ShowNamespace { get; set; }

    public bool ShowParameterNames { get; set; } = true;

    public bool IndentEachStackFrame { get; set; } = true;

    protected override void AppendStackTrace(StringBuilder builder)
    {
        var frames = new StackTrace(fNeedFileInfo: true).GetFrames();
        builder.AppendLine();
        foreach (var frame in frames.AsSpan(FindLoggerEntryPointIndex(frames)))
        {
            RenderFrame(builder.Append(IndentEachStackFrame ? Indent : ""), frame);
            builder.AppendLine();
        }
    }

    /// <summary>
    /// Frames run from the innermost call outwards, so the last logger frame is the one that other
    /// code called. With the frames renderer, handler, Write, Error, game code, the result is 3,
    /// the frame of Error. Without a logger frame, -1 becomes 0 and the whole stack is shown.
    /// </summary>
    private static int FindLoggerEntryPointIndex(StackFrame[] frames) => Math.Max(0, Array.FindLastIndex(
        frames, frame => frame.GetMethod()?.DeclaringType is { } type && (type == typeof(CoreLogger) || type == typeof(Log))));

    private void RenderFrame(StringBuilder builder, StackFrame frame)
    {
        if (frame.GetMethod() is not { } method)
        {
            builder.Append("<UnknownMethod>");
            return;
        }

        var owner = method.DeclaringType is not { } type ? "<UnknownClass>" : ShowNamespace ? type.FullName : type.Name;
        var parameters = method.GetParameters().Select(
            parameter => ShowParameterNames ? $"{parameter.ParameterType.Name} {parameter.Name}" : parameter.ParameterType.Name);
        builder.Append($"{owner}.{method.Name}(").AppendJoin(", ", parameters).Append(')');
        // The file name is null if there are no debug symbols, and the line number is then left
        // out.
        if (frame.GetFileName() is not null)
            builder.Append(':').Append(frame.GetFileLineNumber());
    }
}
