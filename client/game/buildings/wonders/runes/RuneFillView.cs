namespace Tessary.Client.Game.Buildings.Wonders.Runes;

/// <summary>One place for a rune in the wheel.</summary>
public sealed class RuneFillView : Component
{
    [Wired] private readonly Animator animator = null!;
    [Wired] private readonly Image runeImage = null!;

    public bool IsFilled => runeImage.Enabled;

    public void SetRune(Sprite? rune) => runeImage.Sprite = rune;

    public void SetFilled(bool isFilled) => runeImage.Enabled = isFilled;

    /// <summary>The rune falls into its place.</summary>
    public void Fill()
    {
        SetFilled(true);
        animator.PlayTrigger(this, "RuneWheelSlotFills");
    }
}
