/*
 * Shows one goblet effect with its icon, boost, duration and tooltip. SetGobletEffect takes the
 * boost and duration from the effect itself, and looks up the icon, name and description by its
 * ID.
 */
using Tessary.Client.Core.Frame.Settings;
using Tessary.Client.Engine.Ui.Tooltips.Info;

namespace Tessary.Client.Game.Spire.Cauldron.Donations;

public sealed class GobletEffectView : Component
{
    [Wired] private readonly Image effectIcon = null!;
    [Wired] private readonly Text boostValueText = null!, durationText = null!;
    [Wired] private readonly DescriptionTooltip tooltip = null!;

    [Inject] private readonly ICauldronSpriteResolver sprites = null!;
    [Inject] private readonly IPotionEffectDataProvider potionEffects = null!;
    [Inject] private readonly ISettings settings = null!;

    public void SetGobletEffect(IGobletEffect effect)
    {
        var colors = settings.GetFontColors() ?? new FontColors();
        boostValueText.Text = "+" + ((float)effect.Value).AsFormattedPercentageWithOneDecimal();
        durationText.Text = TimeFormatting.GetRunningTimeDisplay(effect.Duration);
        // Both texts share one color, so a critical effect stands out in boost and duration alike.
        boostValueText.Color = durationText.Color = effect.IsCritical ? colors.Boosted : colors.Dark;
        var described = potionEffects.GetPotionEffectById(effect.EffectId);
        // An unknown ID clears the icon and turns the tooltip off, while the boost and duration
        // are still filled in.
        effectIcon.Sprite = described is null ? null : sprites.GetPotionEffectIcon(described.IconId);
        tooltip.Enabled = described is not null;
        if (described is not null)
            tooltip.SetParam(new DescriptionTooltipParameter(described.Name, described.Description));
    }
}
