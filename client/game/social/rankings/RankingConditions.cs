/*
 * Registers the named conditions that decide between a ranking and an unlock hint. Each name is
 * tied to one or two guards on unlocked features, fellowship membership or access to a ranking.
 * The spire, the tournament and the fellowship adventure each get a teaser condition and an access
 * condition, both built on the same FeatureId, so the two have to be changed together.
 */
using Tessary.Client.Game.City.Behaviors;
using Tessary.Client.Game.Fellowships;
using Tessary.Client.Game.Research.Features;

namespace Tessary.Client.Game.Social.Rankings;

/// <summary>Conditions by which the ranking window shows either a ranking or a hint on how to unlock it.</summary>
public sealed class RankingConditions : BuildingConditions
{
    protected override void AddConditions()
    {
        Add("Ranking/Has-fellowship-unlocked").WithGuard<HasUnlockedFeatureGuard>(true, FeatureId.FELLOWSHIP);
        // Unlike the condition above, this one also looks at membership: it is meant for a player
        // who has the fellowship feature but is in no fellowship.
        Add("Ranking/Should-tease-fellowship")
            .WithGuard<HasUnlockedFeatureGuard>(true, FeatureId.FELLOWSHIP).WithGuard<IsInFellowshipGuard>(false);
        AddTeaser("Ranking/Should-tease-spire-feature", FeatureId.SPIRE);
        AddTeaser("Ranking/Should-tease-tournament-feature", FeatureId.TOURNAMENTS_TECH);
        AddTeaser("Ranking/Should-tease-fellowship-adventure-feature", FeatureId.MULTIPLAYER_EVENTS);
        Add("Ranking/Can-access-spire-ranking").WithGuard<CanAccessRankingGuard>(true, FeatureId.SPIRE);
        Add("Ranking/Can-access-fellowship-adventure-ranking")
            .WithGuard<CanAccessRankingGuard>(true, FeatureId.MULTIPLAYER_EVENTS);
        Add("Ranking/Can-access-tournament-ranking").WithGuard<CanAccessRankingGuard>(true, FeatureId.TOURNAMENTS_TECH);
    }

    /// <summary>
    /// Pairs a feature that is still locked with the fellowship guard, so that the three feature
    /// teasers share one rule.
    /// </summary>
    private void AddTeaser(string name, FeatureId feature) =>
        Add(name).WithGuard<HasUnlockedFeatureGuard>(false, feature).WithGuard<IsInFellowshipGuard>();
}
