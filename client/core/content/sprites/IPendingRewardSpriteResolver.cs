using Tessary.Client.Game.Rewards;

namespace Tessary.Client.Core.Content.Sprites;

public interface IPendingRewardSpriteResolver
{
    /// <summary>Who hands the reward over.</summary>
    Sprite? GetPortrait(PendingRewardType pendingRewardType);
}
