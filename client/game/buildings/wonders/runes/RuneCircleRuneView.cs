/*
 * Draws the runes of a circle from a bit mask, in which bit 0 belongs to the first view.
 */
namespace Tessary.Client.Game.Buildings.Wonders.Runes;

public sealed class RuneCircleRuneView : Component
{
    private const float ACTIVE_ALPHA_VALUE = 1;

    [Wired] private readonly RuneFillView[] runeFillViews = [];
    [Wired] private readonly CanvasGroup canvasGroup = null!;

    /// <summary>The opacity of the runes once all of them are inserted.</summary>
    [Wired] private readonly float alphaValue = 0.6f;

    public void UpdateRunes(int mask, bool animated)
    {
        foreach (var (index, view) in runeFillViews.Index())
        {
            // Mask 5 is binary 101 and fills views 0 and 2. Going from mask 1 to 5 with animation
            // plays only view 2, because view 0 is already filled. Removed runes vanish without
            // animation.
            var isFilled = (mask & 1 << index) != 0;
            if (!animated || !isFilled)
                view.SetFilled(isFilled);
            else if (!view.IsFilled)
                view.Fill();
        }
    }

    public void SetRune(Sprite? rune) => Array.ForEach(runeFillViews, view => view.SetRune(rune));

    public void SetActivity(bool active) => canvasGroup.Alpha = active ? ACTIVE_ALPHA_VALUE : alphaValue;
}
