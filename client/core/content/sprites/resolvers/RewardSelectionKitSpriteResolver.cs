/*
 * Loads a kit's picture from "ui/kits/" by its icon id; a missing one is reported and gives null.
 */
using Tessary.Client.Game.Rewards.Kits;

namespace Tessary.Client.Core.Content.Sprites.Resolvers;

public sealed class RewardSelectionKitSpriteResolver(IBaseSpriteResolver sprites) : IRewardSelectionKitSpriteResolver
{
    public Sprite? GetSpriteForKit(IRewardSelectionKitConfig config) =>
        sprites.GetSpriteWithErrorTracking("ui/kits/" + config.IconId);
}
