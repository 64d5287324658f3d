using Tessary.Api;
using Tessary.Api.Services;
using Tessary.Client.Game.Spire.Map;

namespace Tessary.Client.Game.Spire;

public interface ISpireRequestsFactory
{
    /// <summary>For what waits at the points behind that one, or at the next level's first.</summary>
    List<ServerRequest> CreateGetEncounterRequests(int pointId);

    /// <summary>None for a gate, or for a point that nothing is known of.</summary>
    ServerRequest? CreateGetEncounterRequest(int pointId);
}

public sealed class SpireRequestFactory(ISpireDataProvider spire) : ISpireRequestsFactory
{
    public List<ServerRequest> CreateGetEncounterRequests(int pointId) => spire.GetNextWaypointIds(pointId) is [_, ..] next
        ? [.. next.Select(CreateGetEncounterRequest).OfType<ServerRequest>()]
        : [new RequestSpireServiceGetEncounter(SpireConstants.SPIRE_START_ENCOUNTER_ID)];

    public ServerRequest? CreateGetEncounterRequest(int pointId) =>
        spire.GetSpireMapPointConfig(pointId) is null or { Type: SpireMapPointType.Gate }
            ? null
            : new RequestSpireServiceGetEncounter(pointId);
}
