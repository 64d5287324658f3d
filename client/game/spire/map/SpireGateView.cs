/*
 * Displays a gate for SpireGateMediator, which decides on its state. ShowState only sets animator
 * triggers and ShowButtons only switches the buttons, so a change of state needs a call to both.
 */
namespace Tessary.Client.Game.Spire.Map;

public sealed class SpireGateView : Component
{
    [Wired] private readonly Animator animator = null!;
    [Wired] private readonly Image gateImage = null!, cloudImage = null!;
    [Wired] private readonly Button openButton = null!, timeReductionButton = null!;
    [Wired] private readonly Engine.Ui.Buttons.ButtonComponent instantFinishButton = null!;
    [Wired] private readonly Text timeText = null!;

    /// <summary>
    /// Null keeps the picture already shown, so a sprite that was not found does not blank the
    /// gate.
    /// </summary>
    public void SetGateSprite(Sprite? sprite) => gateImage.Sprite = sprite ?? gateImage.Sprite;

    public void SetCloudSprite(Sprite? sprite) => cloudImage.Sprite = sprite ?? cloudImage.Sprite;

    public void SetOnClick(Action open, Action finishInstantly, Action reduceTime)
    {
        openButton.OnClick = open;
        timeReductionButton.OnClick = reduceTime;
        instantFinishButton.OverwriteOnClickListener(finishInstantly);
    }

    public void SetTime(string time, string price)
    {
        timeText.Text = time;
        instantFinishButton.SetText(price);
    }

    /// <summary>
    /// Open shows only the open button. Active with canHurry shows the instant finish button, and
    /// with items the time reduction button too. Every other combination hides all three.
    /// </summary>
    public void ShowButtons(SpireGateState state, bool hasItems, bool canHurry = true)
    {
        openButton.Node.SetActive(state == SpireGateState.Open);
        instantFinishButton.Node.SetActive(state == SpireGateState.Active && canHurry);
        timeReductionButton.Node.SetActive(state == SpireGateState.Active && hasItems && canHurry);
    }

    /// <param name="isInstant">Shows the state without the animation that leads to it.</param>
    public void ShowState(SpireGateState state, bool isInstant = false)
    {
        // Invalid and Inactive have no trigger, so the animator stays in the state it is in.
        var trigger = state switch
        {
            SpireGateState.Active => isInstant ? "InstantActive" : "IsActive",
            SpireGateState.Open => isInstant ? "InstantTimeFinished" : "TimeFinished",
            SpireGateState.Completed => isInstant ? "InstantCompleted" : "Completed",
            _ => null,
        };
        if (trigger is not null)
            animator.SetTrigger(trigger);
    }
}
