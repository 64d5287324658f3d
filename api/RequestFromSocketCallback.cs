namespace Tessary.Api;

/// <summary>Calls back a server method, without parameters and without expecting an answer.</summary>
public sealed record RequestFromSocketCallback : ServerRequest
{
    public RequestFromSocketCallback(string serviceName, string serviceMethod) =>
        ServiceMethod = new ServiceMethod(serviceName, serviceMethod);

    public override ServiceMethod ServiceMethod { get; }

    public override Type? GetResponseMessageType() => null;

    public override List<object?> GetRequestData() => [];
}
