namespace Tessary.Api;

/// <summary>A request put together at run time. The called method needs no request class of its own.</summary>
public sealed record CustomServerRequest : ServerRequest
{
    private readonly List<object?> content = [];
    private readonly Type? responseType;

    public CustomServerRequest(string serviceName, string serviceMethod, Type? responseType)
    {
        ServiceMethod = new ServiceMethod(serviceName, serviceMethod);
        this.responseType = responseType;
    }

    public override ServiceMethod ServiceMethod { get; }

    public void AddData(object? value) => content.Add(value);

    public override Type? GetResponseMessageType() => responseType;

    public override List<object?> GetRequestData() => content;
}
