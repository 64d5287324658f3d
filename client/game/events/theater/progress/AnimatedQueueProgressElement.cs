/*
 * Draws one guest and builds the tweens that its container combines into longer sequences. The
 * container calls Setup once after it creates the guest, and later SetVisible for instant changes.
 * PlayRewardAnimation and Hide only return tweens, which the container chains when the guest
 * leaves the queue.
 */
using Tessary.Client.Core.Content.Assets;

namespace Tessary.Client.Game.Events.Theater.Progress;

/// <summary>A guest in a queue that serves as a progress bar. For each point of progress, one guest leaves the queue.</summary>
public sealed class AnimatedQueueProgressElement : Component
{
    [Wired] private readonly CanvasGroup elementCanvas = null!, rewardObject = null!;
    [Wired] private readonly Image elementImage = null!;
    [Wired] private readonly AssetBundleSpriteSoftReference[] spritePool = [];
    [Wired] private readonly float rewardAnimationPosition = 100, rewardAnimationDuration = 1;

    [Inject] private readonly IAllAssetsProvider assets = null!;

    public void Setup(int position)
    {
        // Without sprites the modulo below would divide by zero, so the guest keeps its present
        // look and the problem is recorded.
        if (spritePool.Length == 0)
        {
            ErrorTracking.RecordException(
                "NoSpritesForAnimatedQueueProgressElement", "No sprites have been configured for this element.");
            return;
        }

        // The modulo wraps positions round the pool: with 3 sprites, position 5 takes index 2 and
        // position 3 takes index 0.
        if (assets.GetAssetFromSoftReference<Sprite>(spritePool[position % spritePool.Length]) is { } sprite)
            elementImage.Sprite = sprite;
        rewardObject.Alpha = 0;
    }

    /// <summary>Shows a reward that floats up and fades out.</summary>
    public Sequence PlayRewardAnimation()
    {
        var third = rewardAnimationDuration / 3;
        return new Sequence()
            .Append(rewardObject.TweenAlpha(1, third))
            .Join(rewardObject.Node.TweenLocalY(rewardAnimationPosition, rewardAnimationDuration))
            .AppendInterval(third)
            .Append(rewardObject.TweenAlpha(0, third));
    }

    public Tween Show(float duration) => elementCanvas.TweenAlpha(1, duration);

    public Tween Hide(float duration) => elementCanvas.TweenAlpha(0, duration);

    public void SetVisible(bool isVisible) => elementCanvas.Alpha = isVisible ? 1 : 0;
}
