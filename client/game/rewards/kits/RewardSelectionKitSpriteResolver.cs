/*
 * Finds a kit's picture by appending its IconId to a fixed folder, so an IconId of "tome" gives
 * "ui/kits/tome".
 */
using Tessary.Client.Core.Content.Sprites;

namespace Tessary.Client.Game.Rewards.Kits;

public interface IRewardSelectionKitSpriteResolver
{
    Sprite? GetSpriteForKit(IRewardSelectionKitConfig config);
}

public sealed class RewardSelectionKitSpriteResolver(IBaseSpriteResolver sprites) : IRewardSelectionKitSpriteResolver
{
    public Sprite? GetSpriteForKit(IRewardSelectionKitConfig config) =>
        sprites.GetSpriteWithErrorTracking("ui/kits/" + config.IconId);
}
