/*
 * Shows one `IBuildingInfoRow` of a building window: its value, and beside it either the upgrade
 * value or a running effect with its remaining time. `SetBuildingInfo` can be called again for
 * another row, and `tick` holds the countdown of the latest one.
 */
using Tessary.Client.Engine.Ui.Tooltips;

namespace Tessary.Client.Game.City.Windows.Infos;

public sealed class BuildingInfoRowView : Component
{
    [Wired] private readonly Image normalIcon = null!;
    [Wired] private readonly Text normalLabel = null!, normalText = null!, upgradeText = null!, effectTimeText = null!;
    [Wired] private readonly Node upgradeInfoContainer = null!, effectTimeContainer = null!, tooltipClickIndicator = null!;
    [Wired] private readonly ConfiguredTooltip configuredTooltip = null!;
    private DelayedCall? tick;

    public void SetBuildingInfo(IBuildingInfoRow row)
    {
        (normalLabel.Text, normalIcon.Sprite) = (row.GetLabel(), row.GetResourceIcon());
        normalIcon.Enabled = normalIcon.Sprite is not null;
        (normalText.Text, normalText.Color) = (OrZero(row.GetFormattedValue()), row.GetTextColor());

        // Upgrade info takes precedence, because both use the same container and text.
        var showsEffect = !row.IsShowingUpgradeInfo() && row.HasEffect();
        upgradeInfoContainer.SetActive(showsEffect || row.IsShowingUpgradeInfo());
        upgradeText.Text = OrZero(showsEffect ? row.GetFormattedEffectValue() : row.GetFormattedUpgradeValue());
        upgradeText.Color = row.GetUpgradeTextColor();

        var tooltip = row.GetInfoRowTooltipConfig();
        configuredTooltip.SetTooltipConfig(tooltip);
        tooltipClickIndicator.SetActive(configuredTooltip.Enabled = tooltip is not null);

        effectTimeContainer.SetActive(showsEffect);
        // Stops the countdown of the previous row, which would otherwise go on writing its time
        // into this view.
        GameClock.RemoveDelayedCall(tick);
        if (showsEffect)
            tick = GameClock.OneSecondCall(() => ShowEffectTime(row.GetEffectTime()), executeImmediate: true);
    }

    /// <summary>
    /// The clock would otherwise keep calling into a destroyed view.
    /// </summary>
    protected override void OnDestroy() => GameClock.RemoveDelayedCall(tick);

    /// <summary>
    /// Replaces only the empty string. Any other text is kept.
    /// </summary>
    private static string OrZero(string value) => value == "" ? "0" : value;

    private void ShowEffectTime(int seconds)
    {
        // A time below zero is shown as zero, so -1 looks like 0.
        effectTimeText.Text = TimeFormatting.GetRunningTimeDisplay(Math.Max(seconds, 0));
        if (seconds <= 0)
            GameClock.RemoveDelayedCall(tick);
    }
}
