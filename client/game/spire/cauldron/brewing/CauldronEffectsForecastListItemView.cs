/*
 * Fills one row of the effects forecast with chance, icon, largest boost, longest duration and a
 * tooltip. CauldronEffectsForecastListView creates the rows and reuses them: ShowEffect fills and
 * shows a row, Deactivate hides it, and UpdateTextColor recolours it independently of its content.
 */
using Tessary.Client.Core.Frame.Settings;
using Tessary.Client.Engine.Ui.Tooltips.Info;

namespace Tessary.Client.Game.Spire.Cauldron.Brewing;

public sealed class CauldronEffectsForecastListItemView : Component
{
    [Wired] private readonly Text chanceText = null!, boostStrengthText = null!, timeValueText = null!;
    [Wired] private readonly Image iconImage = null!;
    [Wired] private readonly DescriptionTooltip tooltip = null!;

    [Inject] private readonly ICauldronSpriteResolver sprites = null!;
    [Inject] private readonly IPotionEffectDataProvider potionEffects = null!;
    [Inject] private readonly ISettings settings = null!;

    public void ShowEffect(PotionEffectForecastEffect effect)
    {
        // The row may have been hidden by Deactivate when an earlier forecast was shorter.
        Node.SetActive(true);
        chanceText.Text = effect.Chance.AsFormattedPercentageWithOneDecimal();
        iconImage.Sprite = sprites.GetPotionEffectIcon(effect.IconId);
        boostStrengthText.Text = effect.MaxBoost.AsFormattedPercentageWithOneDecimal();
        timeValueText.Text = TimeFormatting.GetStaticTimeDisplay(effect.MaxDurationSeconds);
        // The name and description come from a lookup by EffectId, not from the forecast; without
        // a match the tooltip is not set.
        if (potionEffects.GetPotionEffectById(effect.EffectId) is { } described)
            tooltip.SetParam(new DescriptionTooltipParameter(described.Name, described.Description));
    }

    public void UpdateTextColor(bool isUsingSpellFragments)
    {
        // Falls back to default colours when the settings supply none.
        var colors = settings.GetFontColors() ?? new FontColors();
        boostStrengthText.Color = timeValueText.Color = isUsingSpellFragments ? colors.Boosted : colors.Dark;
    }

    public void Deactivate() => Node.SetActive(false);
}
