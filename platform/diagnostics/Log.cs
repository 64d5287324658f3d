namespace Tessary.Platform.Diagnostics;

/// <summary>Writes log lines. Can be called from any thread.</summary>
public static class Log
{
    /// <summary>
    /// Receives every log line of the current stage. A program can set its own output, and pass the lines on to the previous one.
    /// </summary>
    public static ILogOutput Output
    {
        get => Stage.Current.LogOutput;
        set => Stage.Current.LogOutput = value;
    }

    public static void Info(string message) => Output.Write(LogSeverity.Info, message, null);

    public static void Warning(string message) => Output.Write(LogSeverity.Warning, message, null);

    public static void Error(string message) => Output.Write(LogSeverity.Error, message, null);

    /// <summary>Logs an exception that was caught so that the program can continue.</summary>
    public static void Exception(Exception exception, string where) =>
        Output.Write(LogSeverity.Exception, $"{where}: {exception.Message}", exception);
}
