namespace Tessary.Api;

/// <summary>
/// A message from the server. If the data of a received message is missing or unreadable, the message is of this base class.
/// </summary>
public class ServerResponse(int requestId = 0)
{
    /// <summary>The id of the request that this message answers. A message that answers no request can have any id.</summary>
    public int RequestId { get; set; } = requestId;

    internal virtual Type? DataType => null;

    internal virtual object? Data
    {
        get => null;
        set => throw new NotSupportedException($"{GetType().Name} carries no data.");
    }
}

/// <summary>A message with data. In a received message, the data is never null.</summary>
public class ServerResponse<T>(int requestId = 0, T responseData = default!) : ServerResponse(requestId)
{
    public T ResponseData { get; set; } = responseData;

    internal sealed override Type DataType => typeof(T);

    internal sealed override object? Data
    {
        get => ResponseData;
        set => ResponseData = (T)value!;
    }
}
