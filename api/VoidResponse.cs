namespace Tessary.Api;

/// <summary>The response type of requests whose server method returns nothing. The server never sends it.</summary>
public sealed class VoidResponse(int requestId = 0) : ServerResponse(requestId);
