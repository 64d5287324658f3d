/*
 * Maps a kind of pending reward to the portrait for its reward window. The spire portrait comes
 * from a UI asset bundle, the others from the quest giver sprites. RewardController puts the
 * result into the window's info object.
 */
using Tessary.Client.Core.Accounts;
using Tessary.Client.Core.Content.Assets;
using Tessary.Client.Game.Quests;
using Tessary.Client.Game.Social.Players;
using Tessary.Client.Game.Spire;

namespace Tessary.Client.Game.Rewards;

public interface IPendingRewardSpriteResolver
{
    /// <summary>The portrait of the character who hands over the reward.</summary>
    Sprite? GetPortrait(PendingRewardType pendingRewardType);
}

public sealed class PendingRewardSpriteResolver(
    IQuestSpriteResolver quests,
    IAllAssetsProvider assets,
    IOwnPlayerModelDataProvider player) : IPendingRewardSpriteResolver
{
    /// <summary>
    /// Elves get elves_mentor; any other race, or one that is not yet set, gets humans_mentor. A
    /// value without an arm gives null.
    /// </summary>
    public Sprite? GetPortrait(PendingRewardType pendingRewardType) => pendingRewardType switch
    {
        PendingRewardType.Tournament => quests.GetQuestGiverPortrait("tournaments_herald"),
        PendingRewardType.Spire => assets.GetUISprite("medium_unit_2_portrait", SpireConstants.PortraitBundle),
        PendingRewardType.FellowshipAdventure => quests.GetQuestGiverPortrait("humans_storyteller"),
        PendingRewardType.AncientWonder =>
            quests.GetQuestGiverPortrait(player.Race == Race.Elves ? "elves_mentor" : "humans_mentor"),
        _ => null,
    };
}
