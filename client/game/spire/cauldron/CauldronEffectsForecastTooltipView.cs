/*
 * Fills the forecast's five tooltips with translated texts once, at the start. The texts contain
 * no numbers of the current brew, so a changed recipe needs no update here.
 */
using Tessary.Client.Game.Hud.Tooltips;

namespace Tessary.Client.Game.Spire.Cauldron;

/// <summary>Explains the numbers in the forecast of a brew.</summary>
public sealed class CauldronEffectsForecastTooltipView : Component
{
    [Wired]
    private readonly TextTooltip
        chanceIconTooltip = null!, strengthIconTooltip = null!, durationIconTooltip = null!, anyEffectChanceTooltip = null!,
        criticalChanceTooltip = null!;

    protected override void OnStart()
    {
        chanceIconTooltip.SetParam(this._("CAULDRON|Chance to trigger this Potion Effect"));
        strengthIconTooltip.SetParam(this._("CAULDRON|Maximum possible strength of this Potion Effect; the actual value depends, "
            + "among others, on the amount of Ingredients in the Cauldron"));
        durationIconTooltip.SetParam(this._("CAULDRON|Maximum possible duration of this Potion Effect; the actual value depends, "
            + "among others, on the amount of Ingredients in the Cauldron"));
        // This is the rate for the brew as a whole. The calculator splits it among the unlocked
        // effects by weight: at 0.8, two effects of equal weight get 0.4 each.
        anyEffectChanceTooltip.SetParam(this._("CAULDRON|The chance for each Trophy Goblet to trigger a Potion Effect"));
        criticalChanceTooltip.SetParam(
            this._("CAULDRON|Chance that a triggered Potion Effect has maximum strength and extended duration"));
    }
}
