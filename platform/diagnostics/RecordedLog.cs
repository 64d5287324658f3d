using System.Collections.Concurrent;

namespace Tessary.Platform.Diagnostics;

/// <summary>Keeps every log line in memory, so that tests can check them.</summary>
public sealed class RecordedLog : ILogOutput
{
    private readonly ConcurrentQueue<(LogSeverity Severity, string Text)> lines = new();

    public IReadOnlyList<string> Lines => [.. lines.Select(line => line.Text)];

    /// <summary>Errors and exceptions, the latter with their stack traces.</summary>
    public IReadOnlyList<string> Errors => [.. lines.Where(line => line.Severity >= LogSeverity.Error).Select(line => line.Text)];

    public void Write(LogSeverity severity, string message, Exception? exception) =>
        lines.Enqueue((severity, exception is null ? message : $"{message}\n{exception}"));

    public void Clear() => lines.Clear();
}
