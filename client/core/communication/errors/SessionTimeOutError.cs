/*
 * Describes an ended session as a fatal error. Without a redirect, both messages simply end after
 * their fixed part.
 */
using Tessary.Client.Core.Api.Records;

namespace Tessary.Client.Core.Communication.Errors;

/// <summary>The session is over.</summary>
public class SessionTimeOutError(RedirectVO? redirect = null) : BrixError(isRetryable: false, isFatal: true)
{
    public override string GetLogMessage() => $"Session timed out: {redirect?.message}";

    public override string GetUserMessage() => $"{this._("Session Timed Out")}. {redirect?.message}";
}
