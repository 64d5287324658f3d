/*
 * Fills one row from a research contribution: the texts and their colour, the portrait and the
 * reward chest. The owner's row shows no rank, and an image without a sprite is hidden.
 */
using Tessary.Client.Game.Rewards.Tooltips;
using Tessary.Client.Game.Social.Portraits;

namespace Tessary.Client.Game.Buildings.Wonders.Panel;

/// <summary>A row in the list of a wonder's contributors: a player's rank, contribution and reward.</summary>
public sealed class AncientWonderContributorRowView : Component
{
    [Wired] private readonly Text rank = null!, nameText = null!, kp = null!;
    [Wired] private readonly Image portrait = null!, reward = null!;
    [Wired] private readonly RewardCollectionTooltip rewardCollectionTooltip = null!;
    [Wired] private readonly Color ownerAndRewardRowTextColor, normalRowTextColor;

    [Inject] private readonly IPortraitAssetProvider portraits = null!;
    [Inject] private readonly IAncientWonderSpriteResolver sprites = null!;

    public void Setup(IResearchContribution contribution)
    {
        // Gives the row a name that UI automation can find: rank 3 becomes
        // AncientWonderContributionRank_3, and the owner's row ends in Owner.
        if (BuildDefines.IsUIAutomationActive)
            Node.Name = "AncientWonderContributionRank_" + (contribution.IsOwner ? "Owner" : contribution.Rank);
        rank.Text = contribution.IsOwner ? "" : $"{contribution.Rank}";
        nameText.Text = contribution.Player.Name ?? "";
        // Anything below 1 point gives an empty text instead of a 0.
        kp.Text = contribution.KnowledgePoints < 1 ? "" : $"{contribution.KnowledgePoints}";
        // The special colour goes to the owner's row and to rows with 0 points. Another player
        // with 1 point or more gets the normal colour.
        rank.Color = nameText.Color = kp.Color =
            contribution.IsOwner || contribution.KnowledgePoints == 0 ? ownerAndRewardRowTextColor : normalRowTextColor;
        // Without an avatar the sprite is set to null, and the next line then hides the node, so a
        // portrait from an earlier call does not remain.
        portrait.Sprite = string.IsNullOrEmpty(contribution.Player.Avatar)
            ? null : portraits.GetPlayerPortrait(contribution.Player.Avatar);
        portrait.Node.SetActive(portrait.Sprite is not null);
        reward.Sprite = sprites.GetContributionChest(contribution.RewardIcon);
        reward.Node.SetActive(reward.Sprite is not null);
        if (contribution.Rewards is { Count: > 0 } rewards)
            rewardCollectionTooltip.SetParam(new RewardCollectionTooltip.Parameter(rewards, this._("AW|Help Reward")));
    }
}
