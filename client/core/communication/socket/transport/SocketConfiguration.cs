namespace Tessary.Client.Core.Communication.Socket.Transport;

/// <param name="HandShakeHeaders">Extra HTTP headers of the opening request.</param>
/// <param name="ConnectionRetryAttempts">How often to try again if the connection cannot be opened.</param>
/// <param name="ConnectionRetryIntervalInMilliseconds">The delay before each new attempt. It lasts at least one frame.</param>
/// <param name="ConnectionTimeoutInMilliseconds">The time limit for reaching the server.</param>
/// <param name="TimeoutInMilliseconds">
/// The time limit for opening the whole connection, including the WebSocket handshake.
/// </param>
public sealed record SocketConfiguration(
    IReadOnlyDictionary<string, string>? HandShakeHeaders = null,
    int ConnectionRetryAttempts = 0,
    int ConnectionRetryIntervalInMilliseconds = 0,
    int ConnectionTimeoutInMilliseconds = 5000,
    int TimeoutInMilliseconds = 10000)
{
    public IReadOnlyDictionary<string, string> HandShakeHeaders { get; } = HandShakeHeaders ?? new Dictionary<string, string>();

    public override string ToString() =>
        $"HandShakeHeaders:\n{string.Concat(HandShakeHeaders.Select(header => $"{{{header.Key}, {header.Value}}}\n"))}"
        + $"ConnectionRetryAttempts: {ConnectionRetryAttempts}\n"
        + $"ConnectionRetryIntervalInMilliseconds: {ConnectionRetryIntervalInMilliseconds}\n"
        + $"ConnectionTimeoutInMilliseconds: {ConnectionTimeoutInMilliseconds}\n"
        + $"TimeoutInMilliseconds: {TimeoutInMilliseconds}";
}
