namespace Tessary.Client.Core.Libraries.Logging;

/// <summary>The tag of the lines that other code writes to the platform's log.</summary>
[LoggerTag]
public enum EngineRedirectCategory
{
    Engine_Debug,
}
