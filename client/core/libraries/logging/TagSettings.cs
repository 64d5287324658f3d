namespace Tessary.Client.Core.Libraries.Logging;

/// <summary>Says which levels of a log tag are written.</summary>
public sealed class TagSettings
{
    /// <summary>The settings of all tags that no <see cref="LoggerCategory"/> lists. Every level is written.</summary>
    public static TagSettings Default { get; } = new();

    public string TagName { get; set; } = "";

    /// <summary>The name of the category that lists the tag.</summary>
    public string CategoryName { get; internal set; } = "";

    public bool Verbose { get; set; } = true;
    public bool Log { get; set; } = true;
    public bool Info { get; set; } = true;
    public bool Warning { get; set; } = true;
    public bool Error { get; set; } = true;
    public bool Exception { get; set; } = true;

    public bool IsEnabled(LogLevel logLevel) => logLevel switch
    {
        LogLevel.Verbose => Verbose,
        LogLevel.Log => Log,
        LogLevel.Info => Info,
        LogLevel.Warning => Warning,
        LogLevel.Error => Error,
        LogLevel.Exception => Exception,
        _ => throw new ArgumentOutOfRangeException(nameof(logLevel)),
    };
}
