/*
 * Fills the tooltip of an active potion effect when Init receives the effect. Icon and strength
 * come from the effect itself, while the name, description and level come from the potion found
 * through the effect's source.
 */
using Tessary.Client.Engine.Ui.Tooltips;
using Tessary.Client.Game.Buildings.Effects;

namespace Tessary.Client.Game.Spire.Cauldron;

public sealed class CauldronActiveEffectTooltipMediator : TooltipContentWithParamMediator<IEffect>
{
    [Wired]
    private readonly Text
        effectTitle = null!, effectTechnicalTitle = null!, effectDescription = null!, effectLevel = null!, effectStrength = null!;
    [Wired] private readonly Image effectIcon = null!;

    [Inject] private readonly IPotionEffectDataProvider potionEffects = null!;
    [Inject] private readonly ICauldronSpriteResolver sprites = null!;

    public override void Init(IEffect effect)
    {
        base.Init(effect);
        effectIcon.Sprite = sprites.GetPotionEffectIcon(effect.Config.EffectMetaData?.IconId);
        // If no potion matches the source, these four texts stay as they were, but the icon and
        // strength are still set.
        if (potionEffects.GetPotionEffectById(effect.Config.Source) is { } potion)
        {
            effectTitle.Text = potion.Name;
            effectDescription.Text = potion.Description;
            effectTechnicalTitle.Text = $"{potion.TechnicalName}:";
            effectLevel.Text = potion.Level.ToString();
        }

        // A negative factor, which stands for a reduction, already has its sign.
        effectStrength.Text = (effect.Factor < 0 ? "" : "+") + effect.Factor.AsFormattedPercentageWithOneDecimal();
    }
}
