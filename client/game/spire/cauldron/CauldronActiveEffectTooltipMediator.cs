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
        if (potionEffects.GetPotionEffectById(effect.Config.Source) is { } potion)
        {
            (effectTitle.Text, effectDescription.Text) = (potion.Name, potion.Description);
            (effectTechnicalTitle.Text, effectLevel.Text) = ($"{potion.TechnicalName}:", potion.Level.ToString());
        }

        // A reduction's factor is negative.
        effectStrength.Text = (effect.Factor < 0 ? "" : "+") + effect.Factor.AsFormattedPercentageWithOneDecimal();
    }
}
