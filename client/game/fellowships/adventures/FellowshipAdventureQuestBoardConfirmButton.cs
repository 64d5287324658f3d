/*
 * Places one shared claim popup at a given slot and passes its clicks on through an event.
 */
using Tessary.Client.Engine.Ui.Buttons;

namespace Tessary.Client.Game.Fellowships.Adventures;

/// <summary>The button that collects a finished quest. It appears above or below the quest's slot.</summary>
public sealed class FellowshipAdventureQuestBoardConfirmButton : Component
{
    [Wired] private readonly ButtonComponent claimButton = null!;
    [Wired] private readonly Vector2 abovePivot, belowPivot;
    [Wired] private readonly Node aboveArrow = null!, belowArrow = null!;

    public event Action? Clicked;

    public void Show(Node slot, bool isAbove, string text)
    {
        // The arrows are switched the opposite way to the popup: with the popup above the slot,
        // belowArrow is shown.
        belowArrow.SetActive(isAbove);
        aboveArrow.SetActive(!isAbove);
        // The position is the slot's centre in both cases, so the pivot alone moves the popup
        // above or below it.
        Node.Pivot = isAbove ? abovePivot : belowPivot;
        Node.Position = slot.WorldRect.Center;
        claimButton.SetText(text);
        Node.SetActive(true);
    }

    public void Hide() => Node.SetActive(false);

    protected override void OnWake() => claimButton.OverwriteOnClickListener(() => Clicked?.Invoke());
}
