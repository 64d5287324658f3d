namespace Tessary.Api;

/// <summary>What a request expects whose method returns nothing. It never travels.</summary>
public sealed class VoidResponse(int requestId = 0) : ServerResponse(requestId);
