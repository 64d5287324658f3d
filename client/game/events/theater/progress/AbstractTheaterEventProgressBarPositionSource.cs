namespace Tessary.Client.Game.Events.Theater.Progress;

/// <summary>Places the elements of a bar, or sets up what surrounds or connects them.</summary>
public abstract class AbstractTheaterEventProgressBarPositionSource : SceneObjectWithSignalSubscriber
{
    public abstract void CreateProgressElements(
        int elementCount, int collectedGrandPrizeCount, Node progressElementContainer,
        IReadOnlyList<AbstractTheaterEventProgressBarElementComponent> elements);
}

/// <summary>Uses one layout after the other, with each prize that is won, and starts over after the last.</summary>
public abstract class LayoutPositionSource : AbstractTheaterEventProgressBarPositionSource
{
    [Wired] private readonly TheaterEventProgressBarFixedPositions[] positionData = [];

    public sealed override void CreateProgressElements(
        int elementCount, int collectedGrandPrizeCount, Node progressElementContainer,
        IReadOnlyList<AbstractTheaterEventProgressBarElementComponent> elements)
    {
        if (positionData.Length > 0)
            Apply(positionData[Math.Max(0, collectedGrandPrizeCount) % positionData.Length], elements);
    }

    protected abstract void Apply(
        TheaterEventProgressBarFixedPositions layout, IReadOnlyList<AbstractTheaterEventProgressBarElementComponent> elements);
}
