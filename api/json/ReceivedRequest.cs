namespace Tessary.Api.Json;

/// <summary>One request of a batch, as the server sees it.</summary>
/// <param name="Request">An object of the catalogue's class, with the sender's id; null if there is a problem.</param>
/// <param name="Problem">Why there is no request: an unknown method or unfit parameters. Quotes none of them.</param>
public sealed record ReceivedRequest(int RequestId, ServiceMethod ServiceMethod, ServerRequest? Request, string? Problem);
