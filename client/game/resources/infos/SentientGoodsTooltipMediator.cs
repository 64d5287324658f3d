/*
 * On start, connects the button to the tooltip and fills in the decay rate as a percentage.
 */
using Tessary.Client.Game.Hud.Tooltips;

namespace Tessary.Client.Game.Resources.Infos;

/// <summary>A button that tells how fast sentient goods decay.</summary>
public sealed class SentientGoodsTooltipMediator : Component
{
    [Wired] private readonly Button button = null!;
    [Wired] private readonly TextTooltip textTooltip = null!;

    [Inject] private readonly IResourceDecayDataProvider decay = null!;

    protected override void OnStart()
    {
        button.Clicked += textTooltip.ShowTooltip;
        // The rate is read once, so a later change is not shown. The sentient crystal's rate
        // stands for all sentient goods in this text.
        textTooltip.SetParam(this._(
            "MOBILE_172|Sentient Goods decay every night by %s. The Standard Goods you invested will be refunded.",
            decay.GetDecayRate(ResourceType.SentientGoods.SENTIENT_CRYSTAL).AsPercentageBase()));
    }
}
