using Tessary.Client.Game.Events.Chests;
using Tessary.Client.Game.Events.Theater;

namespace Tessary.Client.Game.Events.Journeys;

/// <summary>The chests in an event's landscape. When the player opens a chest, an avatar moves to the chest.</summary>
public sealed class ScrollingBackgroundChestContainer : TheaterChestContainerMediator<ScrollingEventChestView>
{
    [Wired] private readonly Node avatarTransform = null!;
    [Wired] private readonly float avatarMovementDuration = 1, chestFadeInTime = 1, chestFadeInDelay = 0.2f;
    [Wired] private readonly ScrollingBackgroundAvatarAnimator avatarAnimator = null!;

    [Inject] private readonly ScrollingBackgroundAnimationStartedSignal.Trigger started = null!;
    [Inject] private readonly ScrollingBackgroundAnimationFinishedSignal.Trigger finished = null!;

    private Action? chestOpenedCallback;
    private bool avatarHasReachedChest, hasReceivedChestOpenBackendResponse;
    private Sequence? chestFadeInSequence;
    private Node? placeBeforeWalk;

    public void SetChestOpenCallback(Action openedCallback) => chestOpenedCallback = openedCallback;

    /// <summary>Moves each chest to the target of the same index. Hides chests without a target.</summary>
    public void AdjustChestPositions(IReadOnlyList<Node> targets)
    {
        foreach (var (index, view) in EventChestViews.Index())
        {
            view.Node.SetActive(index < targets.Count);
            if (index < targets.Count)
                view.SetParent(targets[index]);
        }
    }

    /// <summary>Moves all chests back to this node. Must be called before the nodes that hold the chests are deleted.</summary>
    public void TakeBackChests() => EventChestViews.ForEach(view => view.SetParent(Node));

    public void StartChestFadeInTweens()
    {
        chestFadeInSequence?.Complete();
        chestFadeInSequence = new Sequence();
        foreach (var (index, view) in EventChestViews.Index())
            chestFadeInSequence.Join(view.FadeIn(chestFadeInTime, chestFadeInDelay * index));
        chestFadeInSequence.AppendCallback(finished.Fire).For(this);
        started.Fire();
    }

    public void OnChestOpenedAndCollected()
    {
        hasReceivedChestOpenBackendResponse = true;
        if (!avatarHasReachedChest)
            started.Fire();
        TryShowReward();
    }

    public void AppendGrandPrizeAnimation(Sequence sequence) => avatarAnimator.AppendGrandPrizeAnimation(sequence);

    protected override void OnEventChestClickedWithEnoughResources(ChestConfig chest)
    {
        avatarHasReachedChest = false;
        hasReceivedChestOpenBackendResponse = false;
        chestFadeInSequence?.Complete();
        foreach (var view in EventChestViews)
        {
            if (view.ChestConfig == chest)
                view.FadeOutButton();
            else
                view.FadeOutChest();
        }

        MoveAvatarTo(chest);
        base.OnEventChestClickedWithEnoughResources(chest);
    }

    [Inject]
    private void Listen(
        TheaterEventChestRewardsDialogClosedSignal rewardsClosed, ScrollingBackgroundAnimationSkipButtonPressedSignal skipped,
        ChestNotOpenedSignal notOpened)
    {
        Subscribe(rewardsClosed, () =>
        {
            avatarAnimator.ResetAnimation();
            UpdateViews();
        });
        Subscribe(skipped, TrySkipAnimation);
        Subscribe(notOpened, _ =>
        {
            WalkBack();
            UpdateViews();
            StartChestFadeInTweens();
        });
    }

    private void MoveAvatarTo(ChestConfig chest)
    {
        if (EventChestViews.Find(view => view.ChestConfig == chest) is not { Node.Parent: { } place } view)
        {
            ErrorTracking.RecordException("UnableToFindChestInView", $"Unable to find chest {chest.Id} in view.");
            ErrorTracking.RecordException(
                "ChestContainerNotFound", $"Unable to find chest container in view for chest {chest.Id}");
            return;
        }

        placeBeforeWalk = avatarTransform.Parent;
        avatarTransform.SetParent(place, keepWorldPlace: true);
        avatarAnimator.MoveToPosition(place.Position, avatarMovementDuration, () =>
        {
            view.JumpOut();
            avatarHasReachedChest = true;
            TryShowReward();
        });
    }

    private void WalkBack()
    {
        if (placeBeforeWalk is not { } place)
            return;
        placeBeforeWalk = null;
        avatarTransform.SetParent(place, keepWorldPlace: true);
        avatarAnimator.MoveToPosition(place.Position, avatarMovementDuration, avatarAnimator.ResetAnimation);
    }

    private void TryShowReward()
    {
        if (!avatarHasReachedChest || !hasReceivedChestOpenBackendResponse)
            return;
        if (chestOpenedCallback is null)
        {
            ErrorTracking.RecordException("ChestOpenedCallbackNotSet", "Unable to open chest since callback is not set.");
            return;
        }

        finished.Fire();
        hasReceivedChestOpenBackendResponse = false;
        placeBeforeWalk = null;
        chestOpenedCallback();
    }

    private void TrySkipAnimation()
    {
        if (hasReceivedChestOpenBackendResponse)
        {
            avatarAnimator.SkipAnimation();
            finished.Fire();
            EventChestViews.ForEach(view => view.SkipAnimation());
        }

        chestFadeInSequence?.Complete();
    }
}
