/*
 * Finds a reward selection kit's picture from its config, or null.
 */
using Tessary.Client.Game.Rewards.Kits;

namespace Tessary.Client.Core.Content.Sprites;

public interface IRewardSelectionKitSpriteResolver
{
    Sprite? GetSpriteForKit(IRewardSelectionKitConfig config);
}
