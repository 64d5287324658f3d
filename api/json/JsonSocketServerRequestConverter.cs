using Tessary.Api.Records;

namespace Tessary.Api.Json;

/// <summary>
/// Writes a single request as JSON. For a signed batch of requests, use <see cref="JsonServerRequestConverter"/>.
/// </summary>
public static class JsonSocketServerRequestConverter
{
    public static string ConvertServerRequest(ServerRequest request) =>
        WireJson.SerializeToString(ToRecord(request), ClassTagPosition.Last);

    internal static ServerRequestVO ToRecord(ServerRequest request) => new()
    {
        requestData = request.GetRequestData(),
        requestClass = request.GetServiceName(),
        requestMethod = request.GetServiceMethodName(),
        requestId = request.RequestId,
        agreedPremium = request.AgreedPremium,
    };
}
