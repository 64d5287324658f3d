/*
 * Brings together the tutorial's on-screen hints: a speaking character, an arrow, an invisible
 * button over a part of the screen, and a finger that demonstrates a drag. Callers switch each
 * hint on and off by its own pair of methods. Button and finger get their place from a stored
 * function that is called again in each late update, so they follow targets that move; null in
 * that field means that the hint is off. The finger's tweens write only its progress and offset,
 * and FollowDragged combines these with the current positions.
 */
using Tessary.Client.Core.Accounts;
using Tessary.Client.Game.Hud;
using Tessary.Client.Game.Quests.Characters;
using Tessary.Client.Game.Quests.Givers;
using Tessary.Client.Game.Social.Players;

namespace Tessary.Client.Game.Tutorial.Hud;

/// <summary>Shows the hints of the tutorial, such as an arrow or a character who speaks.</summary>
public sealed class TutorialHUDMediator : AbstractHUDElement
{
    private const float VERTICAL_MOVE_DURATION = 1, DRAG_MOVE_DURATION = 1.5f, FINGER_DRAG_DELAY = 0.5f, ShineDuration = 1,
        RADIAL_SHINE_END_SCALE = 2;

    /// <summary>
    /// Where the finger comes from and where it leaves to, relative to the two ends of the drag. In
    /// canvas units, so FollowDragged multiplies them by the scale factor.
    /// </summary>
    private static readonly Vector2 FingerStartOffset = new(-40, 60), FingerEndOffset = new(40, 80);

    [Wired] private readonly TutorialArrow tutorialArrow = null!;
    [Wired] private readonly PointingHand fingerImage = null!;
    [Wired] private readonly Image radialShineImage = null!;
    [Wired] private readonly Node tapToContinue = null!;
    [Wired] private readonly Button resizeableButton = null!;

    [Inject] private readonly IOwnPlayerModelDataProvider ownPlayer = null!;
    [Inject] private readonly ICharacterView characterView = null!;

    private Func<Rect>? covered;
    private Func<(Vector2 From, Vector2 To)>? dragged;
    private Tween? fingerTweenFlow, shine;
    /// <summary>
    /// Progress of the drag, from 0 at the start position to 1 at the end position.
    /// </summary>
    private float fingerWay;
    private Vector2 fingerOffset;

    public override int ZOrdering => 8000;

    /// <param name="canContinue">Whether to show a hint that a click anywhere on the screen continues the tutorial.</param>
    public void ShowCharacter(TutorialCharacterParameters parameters, bool canContinue)
    {
        tapToContinue.SetActive(canContinue);
        // The character is shown one level below this element, at 7999, so that the arrow and the
        // other hints stay in front of it and its black background.
        characterView.ShowCharacter(
            ownPlayer.Race == Race.Humans
                ? CommonQuestGiverIdConstants.QUESTGIVER_WORKER_HUMANS : CommonQuestGiverIdConstants.QUESTGIVER_WORKER_ELVES,
            parameters.Side, showBlackBackground: true, ZOrdering - 1);
        characterView.ShowBubble(parameters.SpeechBubbleParameters);
    }

    public void HideCharacter()
    {
        tapToContinue.SetActive(false);
        characterView.HideCharacter();
    }

    /// <inheritdoc cref="TutorialArrow.Show"/>
    public void ShowTutorialArrow(Func<Vector2> targetGetter, TutorialArrowParameters parameters) =>
        tutorialArrow.Show(targetGetter, parameters);

    public void HideTutorialArrow() => tutorialArrow.Hide();

    /// <summary>Places an invisible button over something on the screen that is not a control, such as a building.</summary>
    public Button CoverWithButton(Func<Rect> screenRectGetter)
    {
        covered = screenRectGetter;
        resizeableButton.Node.SetActive(true);
        // Places the button at once, so that it does not appear at its former position until the
        // next late update.
        FollowCovered();
        return resizeableButton;
    }

    public void RemoveButton()
    {
        covered = null;
        resizeableButton.Node.SetActive(false);
    }

    /// <summary>Shows again and again how to drag something from one place on the screen to another.</summary>
    public void StartFingerTween(Func<(Vector2 From, Vector2 To)> screenPositions)
    {
        // Ends a demonstration that is still running; otherwise two sequences would write the same
        // progress and offset.
        StopFingerTween();
        dragged = screenPositions;
        fingerImage.Node.SetActive(true);
        fingerImage.IsDown = false;
        fingerImage.Color = Color.White.WithAlpha(0);
        fingerWay = 0;
        fingerOffset = FingerStartOffset;
        // One round takes 4 seconds: 1 to approach while fading in, 0.5 to rest after the press,
        // 1.5 to drag, and 1 to leave while fading out. The finger is pressed after 1 second and
        // released after 3.
        fingerTweenFlow = new Sequence()
            .Append(MoveOffset(FingerStartOffset, Vector2.Zero))
            .Join(fingerImage.TweenAlpha(1, VERTICAL_MOVE_DURATION).WithEase(Ease.Linear))
            .AppendCallback(() => Press(true))
            .AppendInterval(FINGER_DRAG_DELAY)
            .Append(Tween.To(() => fingerWay, way => fingerWay = way, 1, DRAG_MOVE_DURATION).WithEase(Ease.Linear).For(this))
            .AppendCallback(() => Press(false))
            .Append(MoveOffset(Vector2.Zero, FingerEndOffset))
            .Join(fingerImage.TweenAlpha(0, VERTICAL_MOVE_DURATION).WithEase(Ease.Linear))
            .WithLoops(Tween.Forever).For(this);
        FollowDragged();
    }

    /// <summary>
    /// May be called when nothing is running, as OnStart does; the tweens are then null and are
    /// skipped.
    /// </summary>
    public void StopFingerTween()
    {
        dragged = null;
        fingerTweenFlow?.Kill();
        shine?.Kill();
        fingerImage.Node.SetActive(false);
        radialShineImage.Node.SetActive(false);
    }

    protected override void OnStart()
    {
        base.OnStart();
        HideTutorialArrow();
        RemoveButton();
        StopFingerTween();
        tapToContinue.SetActive(false);
    }

    protected override void OnLateUpdate()
    {
        FollowCovered();
        FollowDragged();
    }

    protected override void OnDestroy()
    {
        // These tweens repeat or may still be running, and they write to this object and its
        // images, so they end before it is destroyed.
        fingerTweenFlow?.Kill();
        shine?.Kill();
        base.OnDestroy();
    }

    /// <summary>
    /// The getter returns the fixed start value and not the current offset, so the movement does
    /// not depend on where the former one ended.
    /// </summary>
    private ValueTween<Vector2> MoveOffset(Vector2 from, Vector2 to) =>
        Tween.To(() => from, offset => fingerOffset = offset, to, VERTICAL_MOVE_DURATION).WithEase(Ease.Linear).For(this);

    /// <summary>
    /// Runs on press and on release. Both times the shine restarts at full size and opacity where
    /// the finger is now; it then stays there while the finger moves on.
    /// </summary>
    private void Press(bool isDown)
    {
        fingerImage.IsDown = isDown;
        var node = radialShineImage.Node;
        node.SetActive(true);
        node.Position = fingerImage.Node.Position;
        node.LocalScale = Vector2.One;
        radialShineImage.Color = Color.White;
        shine?.Kill();
        shine = new Sequence().Append(radialShineImage.TweenAlpha(0, ShineDuration))
            .Join(node.TweenScale(RADIAL_SHINE_END_SCALE, ShineDuration)).For(this);
    }

    private void FollowCovered()
    {
        if (covered?.Invoke() is not { } rect)
            return;
        var node = resizeableButton.Node;
        node.Position = rect.Center;
        // The rectangle is in screen pixels and the size in canvas units: 200 pixels at a scale
        // factor of 2 become 100 units.
        node.SizeDelta = rect.Size / Node.Require<Canvas>().Root.ScaleFactor;
    }

    private void FollowDragged()
    {
        if (dragged?.Invoke() is not var (from, to))
            return;
        // With a drag from (100, 100) to (300, 100), half the way and no offset give (200, 100).
        // At the start, a scale factor of 2 turns the offset (-40, 60) into (-80, 120), so the
        // finger appears at (20, 220).
        fingerImage.Node.Position =
            Vector2.Lerp(from, to, fingerWay) + fingerOffset * Node.Require<Canvas>().Root.ScaleFactor;
    }
}
