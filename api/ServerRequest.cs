namespace Tessary.Api;

/// <summary>
/// One call of a server method. The request classes in <c>Tessary.Api.Services</c> are positional records. The name of each class
/// consists of "Request", the service and the method; its parameters are sent without names, in the order of their declaration.
/// </summary>
public abstract record ServerRequest
{
    private static int requestIdCounter;

    /// <summary>Counts from 1 for the whole process. A resent request keeps its id, so the server can tell a repeat.</summary>
    public int RequestId { get; internal set; } = Interlocked.Increment(ref requestIdCounter);

    /// <summary>
    /// The most diamonds that the server may take for this request, as the player has agreed; null for no limit.
    /// </summary>
    public int? AgreedPremium { get; set; }

    public virtual ServiceMethod ServiceMethod => ServiceMethod.Of(GetType());

    public int GetRequestId() => RequestId;

    public string GetServiceName() => ServiceMethod.Service;

    public string GetServiceMethodName() => ServiceMethod.Method;

    public ConnectionProviderType GetConnectionProvider() => ConnectionProviderType.HTTP;

    /// <summary>
    /// The class of the response that the caller expects. Only the log uses it: the class of a received response follows from the
    /// service and method that the response itself names.
    /// </summary>
    public abstract Type? GetResponseMessageType();

    /// <summary>The parameters in the order in which they are sent, including those that have their default value.</summary>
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
