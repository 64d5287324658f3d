namespace Tessary.Platform.Diagnostics;

/// <summary>Writes lines of at least the given severity to the standard error stream.</summary>
public sealed class ConsoleLogOutput(LogSeverity least = LogSeverity.Warning) : ILogOutput
{
    public void Write(LogSeverity severity, string message, Exception? exception)
    {
        if (severity >= least)
            TryWriteLine(Console.Error, exception is null ? $"{severity}: {message}" : $"{message}\n{exception}");
    }

    /// <summary>
    /// Writes a line, or nothing if that fails. The terminal may have been closed, or its output may go to a file on a full disk.
    /// </summary>
    public static void TryWriteLine(TextWriter console, string line)
    {
        try
        {
            console.WriteLine(line);
        }
        catch (Exception failure) when (failure is IOException or UnauthorizedAccessException)
        {
            // A line that nobody can read is no reason to end the program.
        }
    }
}
