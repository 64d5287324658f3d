/*
 * Shows one active effect as an icon with a countdown, and opens a tooltip on a click. SetEffect
 * can be called again on the same view, which is how CauldronActiveEffectsPanelMediator reuses its
 * entries.
 */
using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Engine.Ui.Tooltips;
using Tessary.Client.Game.Buildings.Effects;

namespace Tessary.Client.Game.Spire.Cauldron;

public sealed class CauldronActiveEffectTooltip() : BaseTooltipWithParam<IEffect>(DialogConstants.CauldronActiveEffectTooltip);

/// <summary>Shows an active potion effect and its remaining time. The view disappears when the time is over.</summary>
public sealed class CauldronActiveEffectView : Component
{
    private readonly CountDownTimer countDownTimer = new();

    [Wired] private readonly Image effectIcon = null!;
    [Wired] private readonly Text remainingTime = null!;
    [Wired] private readonly CauldronActiveEffectTooltip cauldronActiveEffectTooltip = null!;
    [Wired] private readonly Button tooltipTouchArea = null!;

    [Inject] private readonly ICauldronSpriteResolver sprites = null!;

    public void SetEffect(IEffect effect)
    {
        effectIcon.Sprite = sprites.GetPotionEffectIcon(effect.Config.EffectMetaData?.IconId);
        // A reused view would otherwise keep the handler that opens the tooltip for its previous
        // effect.
        tooltipTouchArea.RemoveAllListeners();
        tooltipTouchArea.Clicked += () => cauldronActiveEffectTooltip.ShowTooltip(effect);
        countDownTimer.Start(
            effect.RemainingTime, seconds => remainingTime.Text = TimeFormatting.GetRunningTimeDisplay(seconds),
            () => Node.Destroy());
    }

    /// <summary>
    /// The timer's callbacks use this view's text and node, so it must not outlive the view.
    /// </summary>
    protected override void OnDestroy() => countDownTimer.Stop();
}
