using Tessary.Api;
using Tessary.Api.Services;
using Tessary.Client.Game.Spire.Map;

namespace Tessary.Client.Game.Spire;

public interface ISpireRequestsFactory
{
    /// <summary>
    /// Returns requests for the encounters after the given point. After a level's last point, requests the next
    /// level's first encounter.
    /// </summary>
    List<ServerRequest> CreateGetEncounterRequests(int pointId);

    /// <summary>Null for a gate or an unknown point.</summary>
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
