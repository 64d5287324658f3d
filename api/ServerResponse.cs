namespace Tessary.Api;

/// <summary>A message from the server. This plain kind stands for one whose data was missing or unreadable.</summary>
public class ServerResponse(int requestId = 0)
{
    /// <summary>The id of the request it answers; whatever the server chose, if it sent the response unasked.</summary>
    public int RequestId { get; set; } = requestId;

    internal virtual Type? DataType => null;

    internal virtual object? Data
    {
        get => null;
        set => throw new NotSupportedException($"{GetType().Name} carries no data.");
    }
}

/// <summary>A message with data. The decoder never hands out one whose data is null.</summary>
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
