namespace Tessary.Api;

/// <summary>
/// One call of a server method. The name of each request class in <c>Tessary.Api.Services</c> consists of "Request", the service
/// and the method. The parameters are sent without names, in the order of their declaration.
/// </summary>
public abstract record ServerRequest
{
    private static int requestIdCounter;

    /// <summary>A request that is sent again keeps its id, so that the server recognises the repetition.</summary>
    public int RequestId { get; internal set; } = Interlocked.Increment(ref requestIdCounter);

    /// <summary>The highest price in diamonds that the player has agreed to for this request. Null means no limit.</summary>
    public int? AgreedPremium { get; set; }

    public virtual ServiceMethod ServiceMethod => ServiceMethod.Of(GetType());

    public int GetRequestId() => RequestId;

    public string GetServiceName() => ServiceMethod.Service;

    public string GetServiceMethodName() => ServiceMethod.Method;

    public ConnectionProviderType GetConnectionProvider() => ConnectionProviderType.HTTP;

    /// <summary>Returns the class of the response that the caller expects. Only used for the log.</summary>
    public abstract Type? GetResponseMessageType();

    /// <summary>Returns all parameters, in the order in which they are sent.</summary>
    public virtual List<object?> GetRequestData() =>
        [.. ServiceCatalogue.ParametersOf(GetType()).Select(parameter => parameter.GetValue(this))];

    /// <summary>Leaves out the parameters, because they may contain passwords and tokens.</summary>
    public sealed override string ToString() => $"{ServiceMethod} #{RequestId}";
}

/// <summary>A request that is answered by <typeparamref name="TResponse"/>.</summary>
public abstract record ServerRequest<TResponse> : ServerRequest where TResponse : ServerResponse
{
    public sealed override Type GetResponseMessageType() => typeof(TResponse);
}
