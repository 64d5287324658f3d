namespace Tessary.Client.Game.Events.Theater.Progress;

/// <summary>
/// Shows a progress bar as a queue of guests. Each progress element is a guest and stands for one point of progress.
/// </summary>
public sealed class AnimatedQueueProgressElementContainer : SceneObjectWithSignalSubscriber
{
    [Wired] private readonly Template progressElementTemplate = null!;
    [Wired] private readonly Node spawnArea = null!;
    [Wired]
    private readonly float advanceQueueAnimationDuration = 1, finishElementMovePosition = 400,
        finishElementAnimationDuration = 2;

    private readonly List<AnimatedQueueProgressElement> progressElements = [];
    private IReadOnlyList<Node> positionElements = [];

    public void Clear()
    {
        progressElements.ForEach(element => element.Node.Destroy());
        progressElements.Clear();
    }

    public void SetPositionElements(IReadOnlyList<Node> nodes) => positionElements = nodes;

    /// <summary>Creates all progress elements, and hides those that the player has already completed.</summary>
    public void Setup(int progress)
    {
        Clear();
        for (var i = 0; i < positionElements.Count; i++)
        {
            var element = Container.Instantiate<AnimatedQueueProgressElement>(progressElementTemplate, spawnArea);
            element.Setup(positionElements.Count - i);
            progressElements.Add(element);
        }

        ResetElementPositions();
        foreach (var element in progressElements.Take(progress))
            element.SetVisible(false);
        AdvanceQueue(progress);
    }

    public void ResetElementPositions()
    {
        var chance = Stage.Get<RandomSource>();
        foreach (var element in progressElements)
        {
            element.Node.SetParent(spawnArea);
            element.Node.LocalPosition = spawnArea.Rect.Min
                + spawnArea.Size * new Vector2(chance.Range(0f, 1f), chance.Range(0f, 1f));
            element.SetVisible(true);
        }
    }

    public Sequence MoveAllElementsToInitialPosition() => AdvanceQueue(0);

    /// <summary>Plays the reward animation of all elements that the player has newly completed.</summary>
    public Sequence FinishElements(int progress, int previousProgress)
    {
        var all = new Sequence();
        for (var i = previousProgress; i < Math.Min(progress, progressElements.Count); i++)
            all.Insert(0, FinishElement(progressElements[i]));
        return all;
    }

    /// <summary>Moves the queue up, so that the first guest who has not been rewarded yet stands at its head.</summary>
    public Sequence AdvanceQueue(int progress)
    {
        var all = new Sequence();
        for (var i = progress; i < Math.Min(progressElements.Count, positionElements.Count); i++)
        {
            var figure = progressElements[i].Node;
            var place = positionElements[i - progress];
            all.InsertCallback(0, () => figure.SetParent(place, keepWorldPlace: true));
            all.Insert(0, figure.TweenLocalPosition(default, advanceQueueAnimationDuration));
        }

        return all;
    }

    private Sequence FinishElement(AnimatedQueueProgressElement element) => element.PlayRewardAnimation()
        .Append(element.Node.TweenLocalX(finishElementMovePosition, finishElementAnimationDuration))
        .Join(element.Hide(finishElementAnimationDuration));
}
