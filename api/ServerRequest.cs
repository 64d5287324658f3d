namespace Tessary.Api;

/// <summary>
/// One call of a server method. A request of the catalogue is a positional record: its name spells service and method, and its
/// parameters travel by position, in the order of their declaration.
/// </summary>
public abstract record ServerRequest
{
    private static int requestIdCounter;

    /// <summary>Counts from 1 for the whole process. A resent request keeps its id, so the server can tell a repeat.</summary>
    public int RequestId { get; internal set; } = Interlocked.Increment(ref requestIdCounter);

    /// <summary>
    /// How many diamonds the player has agreed to pay. The server takes no more, and asks for none if nothing is said.
    /// </summary>
    public int? AgreedPremium { get; set; }

    public virtual ServiceMethod ServiceMethod => ServiceMethod.Of(GetType());

    public int GetRequestId() => RequestId;

    public string GetServiceName() => ServiceMethod.Service;

    public string GetServiceMethodName() => ServiceMethod.Method;

    public ConnectionProviderType GetConnectionProvider() => ConnectionProviderType.HTTP;

    /// <summary>
    /// The response the caller expects. Only for the log: a reply is typed by the names that it carries itself.
    /// </summary>
    public abstract Type? GetResponseMessageType();

    /// <summary>The parameters in wire order, one element each, defaults included.</summary>
    public virtual List<object?> GetRequestData() =>
        [.. ServiceCatalogue.ParametersOf(GetType()).Select(parameter => parameter.GetValue(this))];

    /// <summary>Leaves the parameters out, since they may hold passwords and tokens.</summary>
    public sealed override string ToString() => $"{ServiceMethod} #{RequestId}";
}

/// <summary>A request that is answered by <typeparamref name="TResponse"/>.</summary>
public abstract record ServerRequest<TResponse> : ServerRequest where TResponse : ServerResponse
{
    public sealed override Type GetResponseMessageType() => typeof(TResponse);
}
