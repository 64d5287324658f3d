namespace Tessary.Api.Json;

/// <summary>One request of a batch, as the server sees it.</summary>
/// <param name="Request">The decoded request, with the id that the client gave it; null if there is a problem.</param>
/// <param name="Problem">Why the request could not be decoded, such as an unknown method. Contains no parameter values.</param>
public sealed record ReceivedRequest(int RequestId, ServiceMethod ServiceMethod, ServerRequest? Request, string? Problem);
