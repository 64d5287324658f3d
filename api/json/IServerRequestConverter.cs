namespace Tessary.Api.Json;

public interface IServerRequestConverter
{
    /// <summary>The complete body of the POST that carries one batch.</summary>
    string ConvertServerRequest(IReadOnlyList<ServerRequest> requests);
}
