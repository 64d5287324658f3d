namespace Tessary.Client.Core.Accounts;

/// <summary>The address of one kind of request, and the texts with which the log describes it.</summary>
/// <param name="Endpoint">The path, which begins with "/mobile/".</param>
/// <param name="RequestStatusNotOkErrorMessage">A format string, in which {0} is the HTTP status.</param>
/// <param name="ResponseProblemMessage">A format string, in which {0} describes the problem.</param>
public sealed record PreLoginCall(
    string Endpoint,
    string RequestStatusNotOkLogText,
    string RequestStatusNotOkErrorMessage,
    string StopwatchId,
    string ResponseProblemMessage);
