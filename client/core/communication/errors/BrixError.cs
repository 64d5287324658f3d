using System.Text.RegularExpressions;

namespace Tessary.Client.Core.Communication.Errors;

public abstract partial class BrixError(bool isRetryable, bool isFatal, int errorCode = 0) : IError
{
    public bool IsRetryable => isRetryable;

    public bool IsFatal => isFatal;

    public int ErrorCode { get; set; } = errorCode;

    /// <summary>Masks the password and the session tokens in a JSON text, even in one that is cut off.</summary>
    public static string FilterOutPassword(string? text) => Secrets().Replace(text ?? "", "\"$1\": \"XXXXX\"");

    public abstract string GetLogMessage();

    public abstract string GetUserMessage();

    [GeneratedRegex("""
        "(password|token|csrfToken|mid|sid|cid)"\s*:\s*"(?:\\.|[^"\\])*"?
        """)]
    private static partial Regex Secrets();
}
