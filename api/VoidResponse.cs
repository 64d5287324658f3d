namespace Tessary.Api;

/// <summary>The response type of requests for which the client expects no data. The server never sends this response.</summary>
public sealed class VoidResponse(int requestId = 0) : ServerResponse(requestId);
