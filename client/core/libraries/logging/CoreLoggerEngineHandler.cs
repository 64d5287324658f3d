using System.Diagnostics;
using System.Globalization;
using System.Text;

namespace Tessary.Client.Core.Libraries.Logging;

/// <summary>The tag of log lines that are written directly to the platform's log, not through <see cref="CoreLogger"/>.</summary>
[LoggerTag]
public enum EngineRedirectCategory
{
    Engine_Debug,
}

/// <summary>Receives what is logged through <see cref="CoreLogger"/>, from any thread.</summary>
public interface ICoreLoggerHandler
{
    /// <summary>
    /// Whether the handler receives the lines of this level. Called once for each level, when the handler is added.
    /// </summary>
    bool Handles(LogLevel level) => true;

    /// <param name="message">A format string if there are <paramref name="args"/>, otherwise the finished text.</param>
    /// <param name="context">The object that the message is about, usually a scene object.</param>
    void Write(LogLevel level, Enum tag, object? message, object? context, object?[]? args);

    void Exception(Enum tag, Exception exception, object? context);
}

/// <summary>
/// Writes tagged messages to the platform's log as "[Category][Tag] message". Also receives the lines that other code writes
/// directly to that log, and tags them <see cref="EngineRedirectCategory.Engine_Debug"/>.
/// </summary>
[StackTraceHidden]
public sealed class CoreLoggerEngineHandler : ICoreLoggerHandler, ILogOutput
{
    private static readonly Enum EngineTag = EngineRedirectCategory.Engine_Debug;

    private readonly ILogOutput downstream;

    public CoreLoggerEngineHandler()
    {
        // Loads the settings before this object receives log lines, because loading them can itself write a log line.
        _ = LoggerSettings.Instance;
        downstream = Log.Output is CoreLoggerEngineHandler earlier ? earlier.downstream : Log.Output;
        Log.Output = this;
    }

    public void Write(LogLevel level, Enum tag, object? message, object? context, object?[]? args)
    {
        var severity = level switch
        {
            LogLevel.Warning => LogSeverity.Warning,
            >= LogLevel.Error => LogSeverity.Error,
            _ => LogSeverity.Info,
        };
        WriteLine(severity, level, tag, message, args);
    }

    public void Exception(Enum tag, Exception exception, object? context)
    {
        if (LoggerSettings.Instance.GetTagSettings(tag).Exception)
            downstream.Write(LogSeverity.Exception, exception.Message, exception);
    }

    /// <summary>
    /// Receives lines that were not logged through <see cref="CoreLogger"/>. Exceptions are always written. All other lines count
    /// as <see cref="LogLevel.Log"/>, whatever their severity, and are written only if this level is enabled for
    /// <see cref="EngineTag"/>.
    /// </summary>
    void ILogOutput.Write(LogSeverity severity, string message, Exception? exception)
    {
        if (exception is null)
            WriteLine(severity, LogLevel.Log, EngineTag, message, null);
        else
            downstream.Write(severity, message, exception);
    }

    private static string TextOf(object? message, object?[]? args)
    {
        var text = message?.ToString() ?? "Null";
        try
        {
            return args is null ? text : string.Format(CultureInfo.InvariantCulture, text, args);
        }
        catch (FormatException)
        {
            return text;
        }
    }

    private void WriteLine(LogSeverity severity, LogLevel level, Enum tag, object? message, object?[]? args)
    {
        try
        {
            var settings = LoggerSettings.Instance;
            var entry = settings.GetTagSettings(tag);
            if (!entry.IsEnabled(level))
                return;
            var line = new StringBuilder();
            if (entry.CategoryName.Length > 0)
                line.Append($"[{entry.CategoryName}]");
            if (entry.TagName.Length > 0)
                line.Append($"[{entry.TagName}]");
            if (line.Length > 0)
                line.Append(' ');
            line.Append(TextOf(message, args));
            settings.StackTraceRenderer.Render(severity, line);
            downstream.Write(severity, line.ToString(), null);
        }
        catch (Exception exception)
        {
            // Writes to the downstream log directly, because the platform's log would call this method again.
            downstream.Write(LogSeverity.Exception, $"A log line of {tag} could not be written", exception);
        }
    }
}
