namespace Tessary.Client.Game.Buildings.Wonders.Runes;

/// <summary>The place for one rune in the circle.</summary>
public sealed class RuneFillView : Component
{
    [Wired] private readonly Animator animator = null!;
    [Wired] private readonly Image runeImage = null!;

    public bool IsFilled => runeImage.Enabled;

    public void SetRune(Sprite? rune) => runeImage.Sprite = rune;

    public void SetFilled(bool isFilled) => runeImage.Enabled = isFilled;

    /// <summary>Shows the rune with an animation.</summary>
    public void Fill()
    {
        SetFilled(true);
        animator.PlayTrigger(this, "RuneWheelSlotFills");
    }
}
