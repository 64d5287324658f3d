namespace Tessary.Api.Json;

public interface IServerRequestConverter
{
    /// <summary>Returns the complete HTTP body for a batch of requests.</summary>
    string ConvertServerRequest(IReadOnlyList<ServerRequest> requests);
}
