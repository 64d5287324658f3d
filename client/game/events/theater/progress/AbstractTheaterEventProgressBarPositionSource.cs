namespace Tessary.Client.Game.Events.Theater.Progress;

/// <summary>Sets up one aspect of a progress bar's layout, such as the positions of its elements or its background.</summary>
public abstract class AbstractTheaterEventProgressBarPositionSource : SceneObjectWithSignalSubscriber
{
    public abstract void CreateProgressElements(
        int elementCount, int collectedGrandPrizeCount, Node progressElementContainer,
        IReadOnlyList<AbstractTheaterEventProgressBarElementComponent> elements);
}

/// <summary>Changes to the next layout after each grand prize. After the last layout, the first one follows again.</summary>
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
