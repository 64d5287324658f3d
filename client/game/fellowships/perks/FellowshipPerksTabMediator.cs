using Tessary.Client.Engine.Ui.Buttons;
using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Engine.Ui.Dialogs.Popups;
using Tessary.Client.Engine.Ui.Dialogs.Windows;
using Tessary.Client.Game.Hud.Tooltips;
using Tessary.Client.Game.Shop.Premium;

namespace Tessary.Client.Game.Fellowships.Perks;

/// <summary>Shows the fellowship's perks. Members with the necessary permission can upgrade or reset the perks.</summary>
public sealed class FellowshipPerksTabMediator : AbstractContent
{
    [Wired] private readonly BlockingSpinner spinner = null!;
    [Wired] private readonly Text experienceText = null!, levelText = null!;
    [Wired] private readonly TextTooltip resetTooltip = null!;
    [Wired] private readonly ButtonComponent resetAllButton = null!;
    [Wired] private readonly Sprite premiumSprite = null!;
    [Wired] private readonly List<FellowshipPerkCardView> cards = null!;

    [Inject] private readonly IGuildProgressionModelDataProvider progression = null!;
    [Inject] private readonly IPerksConfigModelDataProvider configs = null!;
    [Inject] private readonly IOwnGuildDataProvider ownGuild = null!;
    [Inject] private readonly IPremiumHandler premium = null!;
    [Inject] private readonly OpenDialogCommand openDialog = null!;
    [Inject] private readonly UpdateFellowshipProgressionCommand update = null!;
    [Inject] private readonly UpgradePerkFellowshipProgressionCommand upgradePerk = null!;
    [Inject] private readonly ResetFellowshipPerksCommand resetPerks = null!;

    protected override void SetupUI()
    {
        resetTooltip.SetParam(this._("FELLOWSHIPPROGRESS|Only an Archmage can reset the perks."));
        Refresh();
        RequestUpdate();
    }

    [Inject]
    private void Initialize(
        FellowshipProgressionUpdatedSignal updated, GuildMemberUpdatedSignal memberUpdated, OwnGuildChangedSignal guildChanged)
    {
        Subscribe(updated, () =>
        {
            spinner.Hide();
            Refresh();
        });
        Subscribe(memberUpdated, _ => Refresh());
        Subscribe(guildChanged, Refresh);
    }

    private void RequestUpdate()
    {
        spinner.ShowImmediate();
        Attempt(update.Execute, spinner.Hide);
    }

    /// <summary>If the server refuses a change, the client's data may be out of date. It is therefore requested again.</summary>
    private void Change(Action change)
    {
        spinner.ShowImmediate();
        Attempt(change, RequestUpdate);
    }

    private void Refresh()
    {
        var hasPermission = ownGuild.HasPermission(GuildPermission.UPGRADE_PERK);
        foreach (var (card, config) in cards.Zip(configs.GetPerks()))
        {
            var perk = progression.GetPerk(config);
            card.Setup(
                config, perk, openDialog, Upgrade, perk is not null && progression.HasEnoughXPToUpgradePerk(perk), hasPermission);
        }

        var current = progression.GetGuildProgress();
        experienceText.Text = (current?.GuildXP ?? 0).AsFormattedAmount();
        levelText.Text = this._("FELLOWSHIPPROGRESS|Fellowship\nLevel %d", current?.GuildLevel ?? 1);
        var price = current?.ResetPrice ?? 0;
        var canReset = ownGuild.HasPermission(GuildPermission.RESET_PERKS);
        resetAllButton.SetStyle(price > 0 ? ButtonStyleType.Blue : ButtonStyleType.Green);
        resetAllButton.SetIcon(price > 0 ? premiumSprite : null);
        var reset = this._("FELLOWSHIPPROGRESS|Reset all");
        resetAllButton.SetText(price > 0 ? $"{price} {reset}" : reset);
        resetTooltip.Node.SetActive(!canReset);
        resetAllButton.SetButtonActive(canReset && current is { GuildLevel: > 1 });

        // Agrees to a price of 0, too, because the free day may end before the player has answered.
        resetAllButton.OverwriteOnClickListener(() => premium.Spend(price, AskForReset));
    }

    private void Upgrade(IPerk perk) => Change(() => upgradePerk.Execute(perk));

    private void AskForReset() => openDialog.Execute(
        DialogConstants.ConfirmationPopup,
        ConfirmationPopupParam
            .Create(
                this._("FELLOWSHIPPROGRESS|You are about to reset the perks!"),
                this._(
                    "FELLOWSHIPPROGRESS|All Fellowship perks will be reset and all Fellowship experience will be returned. Free reset is available every first day of the month."))
            .SetOnConfirm(this._("Ok"), () => Change(resetPerks.Execute)));
}
