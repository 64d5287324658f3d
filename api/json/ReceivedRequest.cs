namespace Tessary.Api.Json;

/// <summary>A request that the server has received.</summary>
/// <param name="Request">The decoded request, with the id that the client gave it; null if there is a problem.</param>
/// <param name="Problem">Why the request could not be decoded, such as an unknown method. Contains no parameter values.</param>
public sealed record ReceivedRequest(int RequestId, ServiceMethod ServiceMethod, ServerRequest? Request, string? Problem);
