using Tessary.Client.Core.Api;

namespace Tessary.Client.Core.Communication;

/// <summary>Reports responses that arrive twice, or again and again without a request. It holds none of them back.</summary>
public interface ICommunicationDuplicationChecker
{
    void RegisterRequest(IEnumerable<ServerRequest> requests);

    void RegisterResponse(ServerResponse response);

    void Clear();
}
