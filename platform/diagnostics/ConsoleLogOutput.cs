namespace Tessary.Platform.Diagnostics;

/// <summary>Writes lines of at least the given severity to the standard error stream.</summary>
public sealed class ConsoleLogOutput(LogSeverity least = LogSeverity.Warning) : ILogOutput
{
    public void Write(LogSeverity severity, string message, Exception? exception)
    {
        if (severity >= least)
            Console.Error.WriteLine(exception is null ? $"{severity}: {message}" : $"{message}\n{exception}");
    }
}
