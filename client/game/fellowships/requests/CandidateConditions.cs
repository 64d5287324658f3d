using Tessary.Client.Game.City.Behaviors;

namespace Tessary.Client.Game.Fellowships.Requests;

/// <summary>Who may decide about candidates.</summary>
public sealed class CandidateConditions : BuildingConditions
{
    protected override void AddConditions() =>
        Add("Guilds/can-manage-candidates").WithGuard<GuildCanManageCandidates>();
}
