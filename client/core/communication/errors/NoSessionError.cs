namespace Tessary.Client.Core.Communication.Errors;

/// <summary>
/// A request was sent before the login, or was still unanswered at logout. No popup tells the player about this error.
/// </summary>
public sealed class NoSessionError : SessionTimeOutError;
