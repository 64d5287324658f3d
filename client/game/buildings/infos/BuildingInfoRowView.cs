/*
 * Copies a row's texts, icon, colours and tooltip into the view. The second value has two uses: on
 * the upgrade tab it shows the value after the upgrade, elsewhere the value under an active
 * effect. In the second case a one-second call also refreshes the time left.
 */
using Tessary.Client.Engine.Ui.Tooltips;

namespace Tessary.Client.Game.Buildings.Infos;

/// <summary>Shows one row of stats. During a temporary effect, also shows the changed value and the time left.</summary>
public sealed class BuildingInfoRowView : AbstractBuildingInfoView
{
    [Wired] private readonly Image normalIcon = null!;
    [Wired] private readonly Text normalLabel = null!, normalText = null!, upgradeText = null!, effectTimeText = null!;
    [Wired] private readonly Node upgradeInfoContainer = null!, effectTimeContainer = null!, tooltipClickIndicator = null!;
    [Wired] private readonly ConfiguredTooltip configuredTooltip = null!;
    [Wired] private readonly Image rowBackground = null!;
    [Wired] private readonly Color lightBackground, darkBackground, boostedBackground;
    private DelayedCall? tick;

    public override void SetBuildingInfo(IBuildingInfoRow row, int rowIndex)
    {
        normalLabel.Text = row.GetLabel();
        normalIcon.Sprite = row.GetResourceIcon();
        normalIcon.Enabled = normalIcon.Sprite is not null;
        normalText.Text = OrZero(row.GetFormattedValue());
        normalText.Color = row.GetTextColor();

        // An effect overrides the stripes, even on the upgrade tab. Otherwise rows 0, 2 and 4 are
        // dark and rows 1 and 3 light.
        rowBackground.Color = row.HasEffect() ? boostedBackground : rowIndex % 2 == 0 ? darkBackground : lightBackground;

        var showsEffect = !row.IsShowingUpgradeInfo() && row.HasEffect();
        upgradeInfoContainer.SetActive(showsEffect || row.IsShowingUpgradeInfo());
        upgradeText.Text = OrZero(showsEffect ? row.GetFormattedEffectValue() : row.GetFormattedUpgradeValue());
        upgradeText.Color = row.GetUpgradeTextColor();

        var tooltip = row.GetInfoRowTooltipConfig();
        configuredTooltip.SetTooltipConfig(tooltip);
        // The inner assignment gives the tooltip and its click indicator the same state.
        tooltipClickIndicator.SetActive(configuredTooltip.Enabled = tooltip is not null);

        effectTimeContainer.SetActive(showsEffect);
        // Drops the call made for a previously shown row, which would otherwise keep writing that
        // row's time into this view.
        GameClock.RemoveDelayedCall(tick);
        if (showsEffect)
            tick = GameClock.OneSecondCall(() => ShowEffectTime(row.GetEffectTime()), executeImmediate: true);
    }

    protected override void OnDestroy() => GameClock.RemoveDelayedCall(tick);

    /// <summary>
    /// Rows report a value they lack as an empty string, for example the current value of a product
    /// that only comes with the upgrade.
    /// </summary>
    private static string OrZero(string value) => value == "" ? "0" : value;

    private void ShowEffectTime(int seconds)
    {
        // The clamp keeps a call that comes after the effect's end from showing a negative time.
        effectTimeText.Text = TimeFormatting.GetRunningTimeDisplay(Math.Max(seconds, 0));
        if (seconds <= 0)
            GameClock.RemoveDelayedCall(tick);
    }
}
