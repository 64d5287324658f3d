/*
 * Applies a sprite configuration to the pictures of a cell and fades its overlays in and out.
 * Setup prepares a new cell and skips the fades; afterwards UpdateView and SetRevealedIndicator
 * are called separately for each change. The overlays and the revealed indicator share Fade, which
 * keeps one tween per overlay, so that a new fade ends only the earlier one of the same overlay.
 */
using Tessary.Client.Game.Hud.Tooltips;
using Tessary.Client.Game.Rewards;
using Tessary.Client.Game.Rewards.Tooltips;

namespace Tessary.Client.Game.Events.Tiles;

/// <summary>Shows a cell with its cover, its reward and its highlights.</summary>
public sealed class TileEventCellView : Component
{
    private static readonly AnimatorKey Collectable = "collectable";

    [Wired] private readonly float revealIndicatorAnimationDuration = 1;
    [Wired] private readonly Image floor = null!, tileImage = null!, tileRewardImage = null!;
    [Wired] private readonly CanvasGroup clearableOverlay = null!, inactiveOverlay = null!, usableOverlay = null!;
    [Wired] private readonly CanvasGroup? revealedBlockedIndicator;
    [Wired] private readonly TileRewardTooltip rewardTooltip = null!;
    [Wired] private readonly TextWithTitleTooltip? revealedIndicatorTooltip;
    [Wired] private readonly Animator rewardAnimator = null!;
    [Wired] private readonly TileEventToolDropHandler dropHandler = null!;
    [Wired] private readonly TileEventToolHighlightHandler highlightHandler = null!;

    /// <summary>
    /// The latest fade of each overlay, or null if the latest call found nothing to change.
    /// </summary>
    private Tween? clearableSequence, inactiveSequence, usableSequence, revealSequence;

    public void Setup(ITileEventCell cell, in TileSpriteConfiguration configuration)
    {
        revealedIndicatorTooltip?.SetParam(new TextWithTitleTooltipParams(
            this._("TILE_EVENT|Mysterious reward"),
            this._("TILE_EVENT|A mysterious reward is hidden by the dust. Clear the dust from this tile to reveal the reward!")));
        UpdateView(configuration);
        // Jumps to the end of the fades that UpdateView may just have started, so that a new cell
        // appears in its final look.
        clearableSequence?.Complete();
        inactiveSequence?.Complete();
        usableSequence?.Complete();
        dropHandler.Setup(cell);
        highlightHandler.Setup(cell);
        SetRevealedIndicator(cell, isAnimated: false);
    }

    public void UpdateView(in TileSpriteConfiguration configuration)
    {
        Show(tileImage, configuration.TileSprite);
        // The floor is visible only where no tile picture covers it.
        floor.Node.SetActive(configuration.TileSprite is null);
        Show(tileRewardImage, configuration.TileRewardSprite);
        Fade(ref clearableSequence, clearableOverlay, configuration.ShowClearableOverlay);
        Fade(ref inactiveSequence, inactiveOverlay, configuration.ShowInactiveOverlay);
        Fade(ref usableSequence, usableOverlay, configuration.ShowUsableOverlay);
    }

    public void SetRevealedIndicator(ITileEventCell cell, bool isAnimated)
    {
        // The indicator is optional. Without it, the tooltip is left untouched as well.
        if (revealedBlockedIndicator is null)
            return;
        // Marks cells out of reach whose reward is already known. Once the cell becomes active,
        // the indicator fades out.
        var isShown = cell is { IsActive: false, IsRevealed: true };
        revealedIndicatorTooltip?.Node.SetActive(isShown);
        Fade(ref revealSequence, revealedBlockedIndicator, isShown, revealIndicatorAnimationDuration);
        if (!isAnimated)
            revealSequence?.Complete();
    }

    /// <summary>Sets the reward that the tooltip explains. Null removes the tooltip, so that a tap reaches the cell.</summary>
    public void SetRewardTooltip(IReward? reward)
    {
        if (reward is null)
            rewardTooltip.Node.SetActive(false);
        else
            rewardTooltip.SetReward(reward);
    }

    public void EnableRewardAnimation(bool isEnabled) => rewardAnimator.SetBool(Collectable, isEnabled);

    private static void Show(Image image, Sprite? sprite)
    {
        image.Sprite = sprite;
        image.Node.SetActive(sprite is not null);
    }

    private void Fade(
        ref Tween? running, CanvasGroup overlay, bool isShown, float duration = TileEventToolConstants.FADE_DURATION)
    {
        // Ends the earlier fade first, so that two tweens never change the same alpha at once.
        running?.Complete();
        running = null;
        var node = overlay.Node;
        // Already in the wanted state, so repeated updates do not restart the fade.
        if (node.ActiveSelf == isShown)
            return;
        if (isShown)
        {
            // Set before the node is activated, so that the overlay does not flash at its previous
            // alpha.
            overlay.Alpha = 0;
            node.SetActive(true);
        }

        // When fading out, the node stays active until alpha has reached 0 and is only then
        // switched off. When fading in, the callback merely confirms the active state.
        running = new Sequence().Append(overlay.TweenAlpha(isShown ? 1 : 0, duration))
            .AppendCallback(() => node.SetActive(isShown)).For(this);
    }
}
