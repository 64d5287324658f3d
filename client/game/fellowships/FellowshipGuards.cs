using Tessary.Client.Game.Buildings.Entities;
using Tessary.Client.Game.City.Behaviors;
using Tessary.Client.Game.Research.Features;

namespace Tessary.Client.Game.Fellowships;

public sealed class CanAccessRankingGuard(FeatureId featureId, IFeatureModelDataProvider features, IOwnGuildDataProvider guild)
    : IBehaviorGuard
{
    public bool IsApproving(ICityEntity? entity) => guild.IsInGuild && features.IsFeatureUnlocked(featureId);
}

public sealed class GuildCanManageCandidates(IOwnGuildDataProvider guild) : IBehaviorGuard
{
    public bool IsApproving(ICityEntity? entity) => guild.HasPermission(GuildPermission.ACCEPT_APPLICATIONS);
}

public sealed class IsInFellowshipGuard(IOwnGuildDataProvider guild) : IBehaviorGuard
{
    public bool IsApproving(ICityEntity? entity) => guild.IsInGuild;
}
