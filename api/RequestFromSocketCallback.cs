namespace Tessary.Api;

/// <summary>Calls a server method that is named at run time, has no parameters and returns nothing.</summary>
public sealed record RequestFromSocketCallback : ServerRequest
{
    public RequestFromSocketCallback(string serviceName, string serviceMethod) =>
        ServiceMethod = new ServiceMethod(serviceName, serviceMethod);

    public override ServiceMethod ServiceMethod { get; }

    public override Type? GetResponseMessageType() => null;

    public override List<object?> GetRequestData() => [];
}
