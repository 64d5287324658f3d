/*
 * Draws one reward as a card with an icon, an amount, a background and an optional bonus icon.
 * Init and SetTooltip fill different parts, so a complete card needs both; a reused card gets both
 * calls again.
 */
using Tessary.Client.Core.Frame.Settings;
using Tessary.Client.Game.Inventory;
using Tessary.Client.Game.Rewards;
using Tessary.Client.Game.Rewards.Infos;
using Tessary.Client.Game.Rewards.Tooltips;

namespace Tessary.Client.Game.Quests.Window;

public sealed class QuestRewardView : Component
{
    private static readonly AnimatorKey CollectRewardsTrigger = "CollectRewards";

    [Wired] private readonly Image backgroundImage = null!, rewardIcon = null!;
    [Wired] private readonly Text amountText = null!;
    [Wired] private readonly QuestRewardTooltip tooltip = null!;
    [Wired] private readonly Animator rewardAnimation = null!;
    [Wired] private readonly Node boostIcon = null!;

    public void Init(IRewardInfo info, ISettings settings, bool shouldShowBonusIcon, Rarity rarity)
    {
        rewardIcon.Sprite = info.GetIcon();
        amountText.Text = info.GetAmount().AsAmountTimes();
        // Without a definition or card sprite for this rarity, the background keeps the sprite it
        // has.
        if (settings.GetRarityDefinition(rarity)?.CraftingSlotCard is { } card)
            backgroundImage.Sprite = card;
        boostIcon.SetActive(shouldShowBonusIcon);
        // The bonus also turns the amount green. If the settings have no font colors, the text
        // color stays as it is.
        if (settings.GetFontColors() is { } colors)
            amountText.Color = shouldShowBonusIcon ? colors.ExtraLightGreen : colors.White;
    }

    public void SetTooltip(IReward reward) => tooltip.SetReward(reward);

    public void ShowCollectAnimation() => rewardAnimation.SetTrigger(CollectRewardsTrigger);
}
