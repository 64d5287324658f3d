/*
 * Guards that decide by the player's progress alone and ignore the entity, which may be null. They
 * ask the provider on every call, so the answer follows later progress.
 */
using Tessary.Client.Game.Buildings.Entities;
using Tessary.Client.Game.City.Behaviors;
using Tessary.Client.Game.Social.Players;

namespace Tessary.Client.Game.Research.Features;

public sealed class HasUnlockedFeatureGuard(FeatureId featureId, IFeatureModelDataProvider features) : IBehaviorGuard
{
    public bool IsApproving(ICityEntity? entity) => features.IsFeatureUnlocked(featureId);
}

/// <summary>
/// Approves from the given chapter onwards: with 3, an index of 2 is refused, while 3 and 4 pass.
/// </summary>
public sealed class TechnologySectionUnlockedGuard(int sectionNumber, IOwnPlayerModelDataProvider player) : IBehaviorGuard
{
    public bool IsApproving(ICityEntity? entity) => player.TechnologySectionIndex >= sectionNumber;
}
