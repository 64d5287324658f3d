using Tessary.Client.Engine.Ui.Buttons;
using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Engine.Ui.Dialogs.Popups;
using Tessary.Client.Game.Hud.Tooltips;

namespace Tessary.Client.Game.Fellowships.Perks;

/// <summary>A card for a perk. The front shows the perk's level and price, and the back its description.</summary>
public sealed class FellowshipPerkCardView : Component
{
    [Wired]
    private readonly Text frontName = null!, backName = null!, levelText = null!, priceText = null!,
        descriptionText = null!;
    [Wired] private readonly Text rewardText = null!;
    [Wired] private readonly Image resourceIcon = null!;
    [Wired]
    private readonly Node levelRow = null!, priceRow = null!, maxLevelInfo = null!, comingSoonBanner = null!,
        rewardRow = null!;
    [Wired] private readonly ButtonComponent upgradeButton = null!;
    [Wired] private readonly TextTooltip permissionTooltip = null!;
    [Wired] private readonly TextWithIconTooltip nextLevelTooltip = null!;

    /// <param name="perk">Null for a perk that is not available yet, and until the server has sent the perks.</param>
    public void Setup(
        IPerkConfig config, IPerk? perk, OpenDialogCommand openDialog, Action<IPerk> upgrade, bool hasEnoughExperience,
        bool hasPermission)
    {
        frontName.Text = backName.Text = config.Name;
        descriptionText.Text = config.Description;
        comingSoonBanner.SetActive(perk is null);
        levelRow.SetActive(perk is not null);
        maxLevelInfo.SetActive(perk is { HasNextLevel: false });
        priceRow.SetActive(perk is { HasNextLevel: true });
        upgradeButton.Node.SetActive(perk is { HasNextLevel: true });
        rewardRow.SetActive(perk is { Level: > 0 });
        nextLevelTooltip.Node.SetActive(perk is { HasNextLevel: true });
        permissionTooltip.Node.SetActive(perk is { HasNextLevel: true } && !hasPermission);
        if (perk is null)
            return;
        permissionTooltip.SetParam(this._("FELLOWSHIPPROGRESS|Mage rank or higher is required to upgrade."));
        levelText.Text = $"{perk.Level}";
        priceText.Text = perk.UpgradePrice.AsFormattedAmount();
        rewardText.Text = PerkRewardText.GetFormattedRewardMessageForPerk(perk.PerkId, perk.RewardAmount);
        nextLevelTooltip.SetParam(new TextWithIconTooltipParams(
            PerkRewardText.GetFormattedRewardMessageForPerk(perk.PerkId, perk.NextRewardAmount), resourceIcon.Sprite));
        upgradeButton.SetText(this._(perk.Level == 0 ? "FELLOWSHIPPROGRESS|Unlock" : "Upgrade"));
        upgradeButton.SetButtonActive(hasPermission && hasEnoughExperience);
        upgradeButton.OverwriteOnClickListener(() => openDialog.Execute(
            DialogConstants.ConfirmationPopup,
            ConfirmationPopupParam
                .Create(
                    this._("FELLOWSHIPPROGRESS|Upgrade Perk"),
                    this._("FELLOWSHIPPROGRESS|Do you really want to upgrade this perk?"))
                .SetOnConfirm(this._("Yes"), () => upgrade(perk)).SetOnCancel(this._("No"), null)));
    }
}
