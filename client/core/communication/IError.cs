namespace Tessary.Client.Core.Communication;

/// <summary>Why a request failed.</summary>
public interface IError
{
    /// <summary>The same request may simply be sent again.</summary>
    bool IsRetryable { get; }

    /// <summary>The session cannot go on; the player has to log in again.</summary>
    bool IsFatal { get; }

    /// <summary>The HTTP status or the server's code, where there is one; else 0.</summary>
    int ErrorCode { get; }

    /// <summary>Holds no passwords or tokens.</summary>
    string GetLogMessage();

    /// <summary>Ready to be shown.</summary>
    string GetUserMessage();
}
