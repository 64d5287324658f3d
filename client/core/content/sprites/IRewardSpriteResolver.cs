/*
 * Finds the pictures of rewards and of the random reward chest; each may be null.
 */
using Tessary.Client.Game.Rewards;

namespace Tessary.Client.Core.Content.Sprites;

public interface IRewardSpriteResolver
{
    /// <summary>For buildings, items and resources.</summary>
    Sprite? GetSpriteForReward(IReward reward);

    Sprite? GetSpriteForRandomRewardChest();
}
