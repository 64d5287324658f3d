namespace Tessary.Platform.Diagnostics;

/// <summary>Where the platform says what went wrong. Safe to call from any thread.</summary>
public static class Log
{
    /// <summary>Receives every line of the current stage. A program may put its own output in front of this one.</summary>
    public static ILogOutput Output
    {
        get => Stage.Current.LogOutput;
        set => Stage.Current.LogOutput = value;
    }

    public static void Info(string message) => Output.Write(LogSeverity.Info, message, null);

    public static void Warning(string message) => Output.Write(LogSeverity.Warning, message, null);

    public static void Error(string message) => Output.Write(LogSeverity.Error, message, null);

    /// <summary>Reports an exception that was caught so that everything else can go on.</summary>
    public static void Exception(Exception exception, string where) =>
        Output.Write(LogSeverity.Exception, $"{where}: {exception.Message}", exception);
}
