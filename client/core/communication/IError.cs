namespace Tessary.Client.Core.Communication;

/// <summary>Why a request failed.</summary>
public interface IError
{
    /// <summary>Whether the same request can be sent again.</summary>
    bool IsRetryable { get; }

    /// <summary>Whether the player has to log in again.</summary>
    bool IsFatal { get; }

    /// <summary>The HTTP status or the server's error code, or 0 if there is none.</summary>
    int ErrorCode { get; }

    /// <summary>Returns a text for the log, without passwords and tokens.</summary>
    string GetLogMessage();

    /// <summary>Returns a text for the player.</summary>
    string GetUserMessage();
}
