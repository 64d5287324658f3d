/*
 * Displays an encounter for SpireMapPointEncounterMediator. ShowInstantly gives the animator the
 * look of a state when the map is built, while the Play methods animate the step into a new state.
 * Each of them names the animator states it may start from, and the shared Play method sets the
 * trigger only if the animator is in one of these.
 */
namespace Tessary.Client.Game.Spire.Map;

/// <summary>An encounter on the spire's map, with its chest.</summary>
public sealed class SpireMapPointEncounterView : Component
{
    private static readonly AnimatorKey Inactive = "SpireEncounterInactive", Active = "SpireEncounterActive",
        Chest = "SpireEncounterChest", OpenChest = "SpireEncounterOpenChestIdle", Vanishing = "SpireEncounterGhostVanishing";

    [Wired] private readonly Animator animator = null!;
    [Wired] private readonly Button encounterButton = null!, chestButton = null!;
    [Wired] private readonly Image mapPointImage = null!, chestImage = null!, openedChestImage = null!;
    [Wired] private readonly Node bubble = null!;
    [Wired] private readonly Text bubbleText = null!;

    public void SetMapPointSprite(Sprite? sprite) => mapPointImage.Sprite = sprite;

    public void SetChestSprite(Sprite? sprite) => chestImage.Sprite = sprite;

    public void SetOpenedChestSprite(Sprite? sprite) => openedChestImage.Sprite = sprite;

    public void SetOnClick(Action action)
    {
        // Both buttons run the same action; the mediator decides by the point's state what a click
        // does.
        encounterButton.OnClick = action;
        chestButton.OnClick = action;
    }

    /// <param name="text">If empty, the speech bubble is hidden.</param>
    /// <param name="shiftToLeft">How far the speech bubble is moved to the left, as a fraction of its width.</param>
    public void SetBubble(string text, float shiftToLeft)
    {
        // A pivot X of 0.5 centres the bubble on its position. A shift of 0.16 gives 0.66, which
        // moves it left by 16% of its width.
        bubble.Pivot = bubble.Pivot with { X = 0.5f + shiftToLeft };
        bubble.SetActive(text != "");
        bubbleText.Text = text;
    }

    public void ShowInstantly(SpirePointState state)
    {
        // Unavailable has no trigger, so the animator keeps its starting look.
        if (state is SpirePointState.Available or SpirePointState.Battle or SpirePointState.Diplomacy)
            animator.SetTrigger("InstantIsActive");
        else if (state == SpirePointState.Rewarding)
            animator.SetTrigger("InstantSolved");
        else if (state == SpirePointState.Completed)
            animator.SetTrigger("InstantChestCollected");
    }

    public void PlayBecomesActive() => Play("IsActive", "encounter becomes active", Inactive);

    public void PlaySolved() => Play("EncounterSolved", "encounter solved", Active);

    public void PlayChestOpening() => Play("ChestCollected", "collect chest", Chest);

    /// <summary>
    /// The Completed state can arrive at different moments of the chest's opening, so three
    /// starting states are accepted.
    /// </summary>
    public void PlayChestCollected() => Play("RewardDataReceived", "chest collected", Vanishing, Chest, OpenChest);

    private void Play(string trigger, string name, params ReadOnlySpan<AnimatorKey> from)
    {
        foreach (var state in from)
        {
            if (!animator.IsIn(state))
                continue;
            animator.SetTrigger(trigger);
            return;
        }

        // Without a match no trigger is set: the animation is skipped, and only this warning tells
        // of it.
        Log.Warning($"Can't play {name} animation. Animator is in wrong state.");
    }
}
