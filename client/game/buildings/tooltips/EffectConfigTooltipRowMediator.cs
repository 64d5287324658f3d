/*
 * Fills one row of the bonus tooltip: the injected Initialize stores the providers and the boosted
 * colour, and Setup, which must run after it, turns the metadata row into title, icon and value.
 */
using Tessary.Client.Core.Content.Sprites;
using Tessary.Client.Core.Frame.Settings;
using Tessary.Client.Game.Buildings.Configs;
using Tessary.Client.Game.Buildings.Effects;

namespace Tessary.Client.Game.Buildings.Tooltips;

public sealed class EffectConfigTooltipRowMediator : Component
{
    [Wired] private readonly Text title = null!, value = null!;
    [Wired] private readonly Image icon = null!;

    private IEffectConfigTooltipModelDataProvider values = null!;
    private IEffectSpriteResolver effectSprites = null!;
    private IBaseSpriteResolver sprites = null!;
    private Color boostedTextColor;

    public void Setup(EffectConfigMetadataTooltipRow row, int effectConfigId, ICityEntityConfig entityConfig)
    {
        title.Text = row.Title;
        // Tries the UI icons first and asks the effect sprites only if that gives null. If both
        // give null, the icon is hidden.
        icon.Sprite = sprites.GetUIIconFromResources(row.IconId) ?? effectSprites.GetSpriteForEffectMetaData(row.IconId);
        icon.Node.SetActive(icon.Sprite is not null);
        value.Text = values.GetValue(row, effectConfigId, entityConfig);
        // A row that is not boosted keeps the colour it already has.
        if (row.Boosted)
            value.Color = boostedTextColor;
    }

    [Inject]
    private void Initialize(
        IEffectConfigTooltipModelDataProvider tooltips, IEffectSpriteResolver effects, IBaseSpriteResolver icons,
        ISettings settings)
    {
        values = tooltips;
        effectSprites = effects;
        sprites = icons;
        boostedTextColor = settings.GetFontColors()!.Boosted;
    }
}
