namespace Tessary.Client.Game.Events.RoyalPass;

/// <summary>A mark on the progress bar, with the number of points that the player needs for a prize.</summary>
public sealed class RoyalPassPrizeStepMarker : Component
{
    [Wired] private readonly Sprite reachedBackground = null!, unreachedBackground = null!;
    [Wired] private readonly Color reachedColor, unreachedColor;
    [Wired] private readonly Text amountText = null!;
    [Wired] private readonly Image background = null!;

    public void Setup(int amount, bool isReached)
    {
        background.Sprite = isReached ? reachedBackground : unreachedBackground;
        amountText.Text = amount.ToString();
        amountText.Color = isReached ? reachedColor : unreachedColor;
    }
}
