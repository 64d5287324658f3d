#nullable disable

namespace Tessary.Api.Records;

public class ExceptionVO : AbstractVO { public string message, title; public int code; }

public sealed class ClientExceptionVO : ExceptionVO;

public class GameExceptionVO : ExceptionVO;

/// <summary>A refusal that the game survives. Every other exception sends the player back to the login.</summary>
public class SoftGameExceptionVO : GameExceptionVO;

/// <summary>It costs more diamonds than the player has agreed to.</summary>
public sealed class PriceRisenVO : SoftGameExceptionVO { public int price; }

public sealed class RedirectVO : AbstractVO { public string url, message; }

public sealed class ServerRequestVO : AbstractVO
{
    public List<object> requestData;
    public string requestClass, requestMethod;
    public int requestId;
    public int? agreedPremium;
}

public sealed class ServerResponseVO : AbstractVO
{
    public object responseData;
    public string requestClass, requestMethod;
    public int requestId, order;
}

public sealed class SuccessVO : AbstractVO;
