using Tessary.Client.Game.City.Behaviors;

namespace Tessary.Client.Game.Fellowships.Requests;

/// <summary>The condition that the player may accept applications to the fellowship.</summary>
public sealed class CandidateConditions : BuildingConditions
{
    protected override void AddConditions() =>
        Add("Guilds/can-manage-candidates").WithGuard<GuildCanManageCandidates>();
}
