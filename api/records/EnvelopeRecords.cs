#nullable disable

namespace Tessary.Api.Records;

public class ExceptionVO : AbstractVO { public string message, title; public int code; }

public sealed class ClientExceptionVO : ExceptionVO;

public class GameExceptionVO : ExceptionVO;

/// <summary>
/// An error after which the player can continue. After any other <see cref="GameExceptionVO"/>, the client has to log in again.
/// </summary>
public class SoftGameExceptionVO : GameExceptionVO;

/// <summary>Tells the client that a request costs more diamonds than the player has agreed to pay.</summary>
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
