namespace Tessary.Client.Core.Accounts;

/// <summary>Where one kind of request goes, and what logs call it.</summary>
/// <param name="Endpoint">The path, which begins with "/mobile/".</param>
/// <param name="RequestStatusNotOkErrorMessage">A format; {0} is the HTTP status.</param>
/// <param name="ResponseProblemMessage">A format; {0} is the problem.</param>
public sealed record PreLoginCall(
    string Endpoint,
    string RequestStatusNotOkLogText,
    string RequestStatusNotOkErrorMessage,
    string StopwatchId,
    string ResponseProblemMessage);
