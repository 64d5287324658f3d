using Tessary.Client.Core.Api;

namespace Tessary.Client.Game.Spire;

public interface ISpireRequestsFactory
{
    /// <summary>For what waits at the points behind that one, or at the next level's first.</summary>
    List<ServerRequest> CreateGetEncounterRequests(int pointId);

    /// <summary>None for a gate, or for a point that nothing is known of.</summary>
    ServerRequest? CreateGetEncounterRequest(int pointId);
}
