/*
 * Draws one spirit: its portrait, win or lose mark, head movement and speech bubble. A new
 * portrait fades and grows in, then floats up and down without end. Durations are varied at random
 * so that neighbouring spirits do not move in step.
 */
namespace Tessary.Client.Game.Spire.Negotiation;

public sealed class DiplomacyFrameView : Component
{
    public enum SlotState
    {
        None,
        Win,
        Lose,
    }

    [Wired] private readonly Image portrait = null!;
    [Wired] private readonly Animator animator = null!;
    [Wired] private readonly Node winCheckmark = null!, loseCross = null!;
    [Wired] private readonly DiplomacySpeechBubbleMediator speechBubble = null!;
    [Wired] private readonly float appearDuration = 0.5f, appearStartScale = 0.8f, floatDuration = 1.5f, floatDistance = -9;
    [Wired] private readonly float minDurationVariation = 0.9f, maxDurationVariation = 1.1f;

    public void SetPortrait(Sprite? sprite)
    {
        // Setting the same sprite again must not restart the fade or add another endless float.
        if (portrait.Sprite == sprite)
            return;
        portrait.Sprite = sprite;
        portrait.Color = Color.White.WithAlpha(0);
        // Read before shrinking, because it is the scale that the tween returns to: with the
        // default start scale, a portrait at 1 starts at 0.8 and grows back to 1.
        var scale = portrait.Node.LocalScale;
        portrait.Node.LocalScale = scale * appearStartScale;
        portrait.Node.TweenScale(scale, Vary(appearDuration)).WithEase(Ease.InOutSine);
        portrait.TweenColor(Color.White, Vary(appearDuration)).WithEase(Ease.InOutSine);
        portrait.Node.TweenLocalY(portrait.Node.LocalPosition.Y + floatDistance, Vary(floatDuration))
            .WithEase(Ease.InOutSine).WithLoops(Tween.Forever, LoopMode.BackAndForth);
    }

    public void HidePortrait() => portrait.Color = Color.White.WithAlpha(0);

    public void SetSlotState(SlotState state)
    {
        winCheckmark.SetActive(state == SlotState.Win);
        loseCross.SetActive(state == SlotState.Lose);
    }

    /// <summary>Lets the spirit nod if the player has offered the right good. Otherwise the spirit shakes its head.</summary>
    public void Answer(DiplomacyHistoryResult result) =>
        animator.SetTrigger(result == DiplomacyHistoryResult.Correct ? "Nod" : "Refuse");

    public void SetBubbleData(IDiplomacyFrameHistoryEntry? entry) => speechBubble.SetBubbleState(entry);

    protected override void OnStart()
    {
        // Hides the portrait only while it has no sprite, so one that was set before the start
        // keeps its fade-in.
        if (portrait.Sprite is null)
            HidePortrait();
    }

    /// <summary>
    /// With the default limits, a duration of 0.5 becomes a value from 0.45 to 0.55. Each call
    /// draws anew, so the scale and colour tweens of one portrait can also end at slightly
    /// different times.
    /// </summary>
    private float Vary(float duration) => duration * Stage.Get<RandomSource>().Range(minDurationVariation, maxDurationVariation);
}
