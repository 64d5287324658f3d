using Tessary.Client.Core.Frame.Settings;
using Tessary.Client.Game.Events.Chests;
using Tessary.Client.Game.Events.Theater.Progress;

namespace Tessary.Client.Game.Events.Journeys;

/// <summary>A long landscape through which an avatar travels. Each progress point takes the avatar one column further.</summary>
public sealed class ScrollingBackgroundMediator : AbstractTheaterEventProgressTarget
{
    private const int CHESTS_IN_COLUMN = 3;
    private const float DistanceBetweenRows = 0.25f;

    [Wired] private readonly Node gridRoot = null!, backgroundRoot = null!;
    [Wired] private readonly Template chestPositionTemplate = null!;
    [Wired] private readonly ScrollingBackgroundChestContainer scrollingBackgroundChestContainer = null!;
    [Wired] private readonly Node avatarTransform = null!, initialAvatarPosition = null!, finalAvatarPosition = null!;
    [Wired] private readonly AspectRatioFitter aspectRatioFitter = null!;
    [Wired] private readonly SkeletalAnimation skeletonGraphic = null!;
    [Wired] private readonly string finalAnimation = "";
    [Wired] private readonly ReachedMainPrizeAnimationValues animationValues = new();

    [Inject] private readonly ISettings settings = null!;
    [Inject] private readonly IChestsDataProvider chests = null!;
    [Inject] private readonly ICurrencyEventDataProvider currencyEvent = null!;
    [Inject] private readonly ScrollingBackgroundAnimationStartedSignal.Trigger started = null!;
    [Inject] private readonly ScrollingBackgroundAnimationFinishedSignal.Trigger finished = null!;

    private ScrollingBackgroundChestPositionsAsset? positionsAsset;
    private Node[,]? chestPositions;
    private Tween? backgroundMovementTween, avatarTween, finalAnimationSequence;
    private bool isFlyingHome;

    // The landscape's pivot for the progress shown, before the window's size limits it.
    private float wantedPivot;

    private IReadOnlyList<ChestRotationEntry>? Rotation => chests.GetChestRotation(currencyEvent.GetActiveEvent()?.SubType);

    private int Columns => Math.Max(Bar.MaxProgress, 1);

    // In a wide window, the landscape scrolls less far, so that it does not end before the window's right edge.
    private float PossiblePivot =>
        Math.Clamp(wantedPivot, 0, Math.Max(1 - Stage.ScreenSize.X / Stage.ScreenSize.Y / aspectRatioFitter.Ratio, 0));

    public override void SetupProgress(int currentProgress)
    {
        if (isFlyingHome)
            return;
        positionsAsset = settings.GetScrollingBackgroundChestPositions();
        if (chestPositions is null || chestPositions.GetLength(0) != Columns)
            InitializeGrid(Columns);
        backgroundMovementTween?.Kill();
        AdjustChestPositions(currentProgress);
        PlaceAvatar(currentProgress);
        AdjustBackgroundScrolling(currentProgress, 0, OnBackgroundScrollComplete);
    }

    public override void SetProgress(int currentProgress, int oldProgress, float animationTime)
    {
        if (currentProgress != oldProgress
            && (currentProgress == RoyalPassDataProvider.GetPaybackDiffBetweenGrandPrizes() || currentProgress < oldProgress))
        {
            GrandPrizeReached();
            return;
        }

        AdjustChestPositions(currentProgress);
        CarryAvatarOn(currentProgress);
        AdjustBackgroundScrolling(currentProgress, ProgressMediator.ProgressUpdateAnimationTime, OnBackgroundScrollComplete);
    }

    protected override void OnSizeChanged()
    {
        backgroundMovementTween?.Complete();
        backgroundRoot.Pivot = backgroundRoot.Pivot with { X = PossiblePivot };
    }

    [Inject]
    private void Listen(ScrollingBackgroundAnimationSkipButtonPressedSignal skipped, ChestRotationChangedSignal rotationChanged)
    {
        Subscribe(skipped, () =>
        {
            backgroundMovementTween?.Complete();
            avatarTween?.Complete();
            finalAnimationSequence?.Complete();
        });

        // The server may send `Rotation`, the list of the event's chests, after the set-up. The set-up is then repeated.
        var isWaiting = Rotation is null;
        Subscribe(rotationChanged, () =>
        {
            if (!isWaiting || chestPositions is null || Rotation is null)
                return;
            isWaiting = false;
            SetupProgress(ProgressMediator.GetCurrentProgress());
        });
    }

    private void InitializeGrid(int columns)
    {
        // Moves the avatar and the chests out of the grid before it is cleared.
        avatarTransform.SetParent(initialAvatarPosition);
        scrollingBackgroundChestContainer.TakeBackChests();
        gridRoot.RemoveAllChildren();
        chestPositions = new Node[columns, CHESTS_IN_COLUMN];
        for (var column = 0; column < columns; column++)
        {
            for (var row = 0; row < CHESTS_IN_COLUMN; row++)
            {
                var position = Container.Instantiate(chestPositionTemplate, gridRoot);
                position.AnchorMin = position.AnchorMax =
                    new Vector2((column + 0.5f) / columns, 1 - DistanceBetweenRows * (row + 1));
                chestPositions[column, row] = position;
            }
        }
    }

    private void AdjustChestPositions(int reached)
    {
        if (chestPositions is null || positionsAsset is null)
        {
            ErrorTracking.RecordException(
                "ScrollingBackgroundMediatorNotInitialized", "Tried adjusting chest positions before initializing");
            return;
        }

        scrollingBackgroundChestContainer.AdjustChestPositions(
            GetChestCells(reached).ConvertAll(cell => chestPositions[cell.Column, cell.Row]));
    }

    /// <summary>Returns the column and row of each chest. Chests that give more points stand further right.</summary>
    private List<(int Column, int Row)> GetChestCells(int reached)
    {
        if (positionsAsset?.GetPositionData(reached) is not { } rows || chestPositions is not { } grid)
        {
            ErrorTracking.RecordException(
                "ScrollingBackgroundPositionDataInvalid",
                $"Tried adjusting chest positions for {reached} reached payback currency. "
                + $"only {positionsAsset?.Positions.Count} positions defined");
            return [];
        }

        return [.. (Rotation ?? []).Zip(rows, (entry, row) =>
        {
            var payback = currencyEvent.GetEventChestPaybackRewardById(entry.ChestId)?.Value ?? 0;
            return (Math.Clamp(reached + payback - 1, 0, grid.GetLength(0) - 1), row);
        })];
    }

    private void PlaceAvatar(int reached)
    {
        avatarTween?.Kill();
        avatarTransform.SetParent(reached < 1 ? initialAvatarPosition : WhereLastChestLed(reached));
        avatarTransform.LocalPosition = default;
    }

    private void CarryAvatarOn(int reached)
    {
        if (reached < 1)
            return;
        avatarTransform.SetParent(WhereLastChestLed(reached), keepWorldPlace: true);
        avatarTween = avatarTransform.TweenLocalPosition(default, ProgressMediator.ProgressUpdateAnimationTime)
            .WithEase(Ease.InOutCubic);
    }

    private Node WhereLastChestLed(int reached)
    {
        var max = RoyalPassDataProvider.GetPaybackDiffBetweenGrandPrizes();
        var last = currencyEvent.GetLastCollectedPaybackCurrency();
        var previous = reached - last;
        var state = $"previousTotalPayback: {previous}, lastCollectedPaybackCurrency: {last}, reachedElementCount: {reached}, max: {max}";
        if (last == 0)
        {
            ErrorTracking.RecordException("ScrollingBackgroundLastCollectedPaybackZero", state);
            last = 1;
        }

        // After a grand prize, `reached` starts again at 0, so `previous` can be negative.
        if (previous < 0 || previous >= max)
        {
            ErrorTracking.Log($"ScrollingBackgroundPreviousPaybackOutOfBounds: {state}");
            previous = Math.Clamp(previous, 0, max);
            last = reached - previous;
        }

        var slot = last / (currencyEvent.IsDoublePaybackOfferActive() ? 2 : 1) - 1;
        var cells = GetChestCells(previous);
        var row = slot >= 0 && slot < cells.Count ? cells[slot].Row : CHESTS_IN_COLUMN / 2;
        return chestPositions![Math.Min(reached, chestPositions.GetLength(0)) - 1, row];
    }

    private void AdjustBackgroundScrolling(int progress, float time, Action? onComplete)
    {
        wantedPivot = (gridRoot.AnchorMax.X - gridRoot.AnchorMin.X) / Columns * progress;
        backgroundMovementTween?.Kill();
        backgroundMovementTween = Tween.To(
            () => backgroundRoot.Pivot.X, x => backgroundRoot.Pivot = backgroundRoot.Pivot with { X = x },
            PossiblePivot, time).WithEase(Ease.InOutCubic).OnComplete(() => onComplete?.Invoke()).For(this);
        started.Fire();
    }

    private void OnBackgroundScrollComplete()
    {
        finished.Fire();
        scrollingBackgroundChestContainer.StartChestFadeInTweens();
        skeletonGraphic.SetAnimation(finalAnimation, loop: false);
        skeletonGraphic.Speed = 0;
    }

    private void GrandPrizeReached()
    {
        var values = animationValues;
        var sky = new Vector2(0, Stage.ScreenSize.Y);
        finalAnimationSequence?.Complete();
        isFlyingHome = true;
        finalAnimationSequence = new Sequence()
            .AppendCallback(() =>
            {
                AdjustBackgroundScrolling(Columns, values.BackgroundMoveToEndDuration, null);
                avatarTransform.SetParent(finalAvatarPosition, keepWorldPlace: true);
            })
            .AppendInterval(values.BackgroundMoveToEndDuration)
            .AppendCallback(() => avatarTransform.TweenLocalPosition(default, values.AvatarSwimToGoalDuration))
            .AppendInterval(values.AvatarSwimToGoalDuration)
            .AppendCallback(() =>
            {
                skeletonGraphic.Speed = values.SkeletalGoalTimeScale;
                skeletonGraphic.SetAnimation(finalAnimation, loop: false);
            })
            .AppendInterval(values.SkeletalGoalDuration)
            .AppendCallback(() => avatarTransform.TweenLocalPosition(sky, values.AvatarFlyUpDuration))
            .AppendInterval(values.AvatarFlyUpDuration)
            .AppendCallback(() =>
            {
                avatarTransform.KillTweens();
                avatarTransform.SetParent(initialAvatarPosition, keepWorldPlace: true);
                avatarTransform.LocalPosition = sky;
                AdjustBackgroundScrolling(0, values.BackgroundMoveToStartDuration, null);
            })
            .AppendInterval(values.BackgroundMoveToStartDuration)
            .AppendCallback(() => avatarTransform.TweenLocalPosition(default, values.AvatarFlyDownDuration))
            .AppendInterval(values.AvatarFlyDownDuration)

            // Shows the progress towards the next prize. It may be above 0, because leftover points count towards the next prize.
            .AppendCallback(() =>
            {
                avatarTransform.KillTweens();
                isFlyingHome = false;
                ProgressMediator.SetupProgress();
            })
            .For(this);
        started.Fire();
    }

    /// <summary>
    /// The duration of each part of the grand prize animation in seconds, and the speed of the avatar's animation.
    /// </summary>
    public sealed record ReachedMainPrizeAnimationValues
    {
        public float AvatarSwimToGoalDuration { get; set; } = 0.6f;

        public float SkeletalGoalDuration { get; set; } = 0.6f;

        public float SkeletalGoalTimeScale { get; set; } = 1;

        public float BackgroundMoveToEndDuration { get; set; } = 1.2f;

        public float BackgroundMoveToStartDuration { get; set; } = 1.2f;

        public float AvatarFlyUpDuration { get; set; } = 0.6f;

        public float AvatarFlyDownDuration { get; set; } = 0.6f;
    }
}
