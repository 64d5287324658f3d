namespace Tessary.Client.Core.Libraries.Logging;

/// <summary>Receives what is logged through <see cref="CoreLogger"/>, from any thread.</summary>
public interface ICoreLoggerHandler
{
    /// <summary>Asked once for each level, when the handler is added.</summary>
    bool Handles(LogLevel level) => true;

    /// <param name="message">A composite format when there are <paramref name="args"/>; otherwise to be shown as it is.</param>
    /// <param name="context">What the message is about, by convention a scene object.</param>
    void Write(LogLevel level, Enum tag, object? message, object? context, object?[]? args);

    void Exception(Enum tag, Exception exception, object? context);
}
