using Tessary.Client.Game.Rewards;

namespace Tessary.Client.Core.Content.Sprites;

public interface IRewardSelectionKitSpriteResolver
{
    Sprite? GetSpriteForKit(IRewardSelectionKitConfig config);
}
