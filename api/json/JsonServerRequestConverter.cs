using System.Text;

namespace Tessary.Api.Json;

/// <summary>Writes and signs the requests of one game session. Can be used on any thread.</summary>
public sealed class JsonServerRequestConverter(string csfrToken, string? signingSecret = null) : IServerRequestConverter
{
    private readonly string secret = signingSecret ?? RequestSignature.ConfiguredSecret;

    public string ConvertServerRequest(IReadOnlyList<ServerRequest> requests)
    {
        var json = WireJson.Serialize(requests.Select(JsonSocketServerRequestConverter.ToRecord).ToList(), ClassTagPosition.Last);
        return RequestSignature.Compute(csfrToken, secret, json) + Encoding.UTF8.GetString(json);
    }
}
