/*
 * Plays the animations for adding, removing and resetting cauldron ingredients as routines. An
 * addition takes the next falling image in turn, lets it drop and splash, and then fades its
 * sprite into mostRecentIngredientImage; a removal makes that picture vanish upwards and fades in
 * the one before. Each public method leads through ResetFloatingImage, because they all tween that
 * same picture. Add shows the remove and reset buttons again only when fallingIngredientsCount is
 * back at zero.
 */
using Tessary.Client.Engine.Ui.Buttons;

namespace Tessary.Client.Game.Spire.Cauldron.Brewing;

/// <summary>Shows each new ingredient falling into the cauldron. A picture above shows which ingredient was added last.</summary>
public sealed class CauldronCurrentIngredientView : Component
{
    /// <summary>
    /// The first three are seconds. An addition takes 0.5 + 0.6 + 0.7 = 1.8 s; a removal takes 0.5
    /// + 0.7 = 1.2 s, or 0.5 s if no ingredient is left to show.
    /// </summary>
    private const float Fade = 0.5f, Fall = 0.6f, Rise = 0.7f, VanishingHeight = 70, DissolvedScale = 1.5f;

    private static readonly Color TRANSPARENT = new(1, 1, 1, 0);

    [Wired] private readonly Image mostRecentIngredientImage = null!;

    /// <summary>Each new ingredient uses the next of these images, so that several can fall at the same time.</summary>
    [Wired] private readonly Image[] nextIngredientImages = [];
    [Wired] private readonly Node nextIngredientTargetPosition = null!, lastIngredientBobble = null!;
    [Wired] private readonly SimpleButtonComponent removeLastIngredientButton = null!, resetButton = null!;
    [Wired] private readonly ParticleEmitter splashEffect = null!;

    private int nextIngredientImageAnimationIndex, fallingIngredientsCount;
    /// <summary>
    /// Holds the routine started last. A further addition replaces this reference without stopping
    /// the earlier routine, so earlier ingredients go on falling.
    /// </summary>
    private Routine? runningAnimation;

    public void AddNewIngredient(Sprite? sprite)
    {
        var image = nextIngredientImages[nextIngredientImageAnimationIndex];
        // Wraps around: with three images the indexes run 0, 1, 2, 0. At least one image must be
        // wired, or the lookup before this step throws.
        nextIngredientImageAnimationIndex = (nextIngredientImageAnimationIndex + 1) % nextIngredientImages.Length;
        // After a full round the image may still be in use by an earlier ingredient, so its tweens
        // are ended before it is used again.
        CancelNextIngredientAnimation(image);
        runningAnimation = StartRoutine(Add(image, sprite));
    }

    /// <param name="sprite">The picture of the ingredient before the removed one. Null if the cauldron is now empty.</param>
    public void RemoveLastIngredientAndRevertTo(Sprite? sprite)
    {
        ResetFloatingImage();
        runningAnimation = StartRoutine(Remove(sprite));
    }

    public void ResetCauldron()
    {
        runningAnimation?.Stop();
        runningAnimation = null;
        // A stopped Add never reaches its decrement. If its 1 were kept, the next addition would
        // go to 2 and back to 1, and the buttons would stay hidden.
        fallingIngredientsCount = 0;
        ResetFloatingImage();
        StartRoutine(RevertLastIngredient(Fade));
        SetButtonsVisible(false);
    }

    protected override void OnStart()
    {
        mostRecentIngredientImage.Enabled = false;
        foreach (var image in nextIngredientImages)
            image.Enabled = false;
        SetButtonsVisible(false);
        // Bobbing overwrites the node's AnchoredPosition each frame, so this must not be the node
        // whose position RevertLastIngredient tweens.
        StartRoutine(CauldronIngredientBobbleAnimation.AnimateIconBobbing(lastIngredientBobble));
    }

    private static void CancelNextIngredientAnimation(Image image)
    {
        image.KillTweens();
        image.Node.KillTweens();
        image.Enabled = false;
        image.Node.LocalScale = Vector2.One;
    }

    private static void FadeInNextIngredient(Image image, Sprite? sprite, float duration)
    {
        image.Enabled = true;
        image.Sprite = sprite;
        image.Color = TRANSPARENT;
        image.TweenAlpha(1, duration);
        image.Node.LocalScale = Vector2.Zero;
        image.Node.AnchoredPosition = Vector2.Zero;
        image.Node.TweenScale(1, duration);
    }

    private void SetButtonsVisible(bool visible)
    {
        removeLastIngredientButton.Node.SetActive(visible);
        resetButton.Node.SetActive(visible);
    }

    /// <summary>
    /// Puts position and scale back to rest but leaves alpha alone, so a half-faded picture keeps
    /// the opacity it has reached.
    /// </summary>
    private void ResetFloatingImage()
    {
        var image = mostRecentIngredientImage;
        image.KillTweens();
        image.Node.KillTweens();
        image.Node.AnchoredPosition = Vector2.Zero;
        image.Node.LocalScale = Vector2.One;
    }

    private IEnumerator Add(Image image, Sprite? sprite)
    {
        SetButtonsVisible(false);
        ResetFloatingImage();
        fallingIngredientsCount++;
        image.Node.SiblingIndex = 0;
        // The sprite is null before the first ingredient and after the last one was removed; then
        // there is nothing to dissolve.
        if (mostRecentIngredientImage.Sprite is not null)
        {
            mostRecentIngredientImage.TweenAlpha(0, Fade);
            mostRecentIngredientImage.Node.TweenScale(DissolvedScale, Fade);
        }

        FadeInNextIngredient(image, sprite, Fade);
        yield return new WaitForSeconds(Fade);

        image.Node.TweenAnchoredY(nextIngredientTargetPosition.AnchoredPosition.Y, Fall).WithEase(Ease.InExpo);
        yield return new WaitForSeconds(Fall);
        splashEffect.Restart();
        image.Enabled = false;

        ResetFloatingImage();
        mostRecentIngredientImage.Sprite = sprite;
        yield return FadeInLastIngredient(Rise);
        // With two overlapping additions the count is 2. The first to finish leaves 1 and the
        // buttons hidden; the second reaches 0 and shows them.
        if (--fallingIngredientsCount == 0)
            SetButtonsVisible(true);
    }

    private IEnumerator Remove(Sprite? sprite)
    {
        SetButtonsVisible(false);
        // The old picture has to be gone before the sprite is swapped, or the restored ingredient
        // would be the one seen vanishing.
        yield return RevertLastIngredient(Fade);
        // RevertLastIngredient has left the node at VanishingHeight.
        mostRecentIngredientImage.Node.AnchoredPosition = Vector2.Zero;
        mostRecentIngredientImage.Sprite = sprite;
        // For null the routine ends after this, so the buttons stay hidden while the cauldron is
        // empty.
        mostRecentIngredientImage.Enabled = sprite is not null;
        if (sprite is null)
            yield break;
        yield return FadeInLastIngredient(Rise);
        SetButtonsVisible(true);
    }

    private IEnumerator FadeInLastIngredient(float duration)
    {
        mostRecentIngredientImage.Enabled = true;
        mostRecentIngredientImage.Node.LocalScale = Vector2.Zero;
        // The scale takes Fade, not duration: when called with Rise, the picture has its full size
        // 0.2 s before it is fully opaque.
        mostRecentIngredientImage.Node.TweenScale(1, Fade);
        mostRecentIngredientImage.TweenAlpha(1, duration);
        yield return new WaitForSeconds(duration);
    }

    private IEnumerator RevertLastIngredient(float duration)
    {
        mostRecentIngredientImage.TweenAlpha(0, duration);
        mostRecentIngredientImage.Node.TweenScale(0, duration).WithEase(Ease.InSine);
        mostRecentIngredientImage.Node.TweenAnchoredY(VanishingHeight, duration);
        yield return new WaitForSeconds(duration);
    }
}
