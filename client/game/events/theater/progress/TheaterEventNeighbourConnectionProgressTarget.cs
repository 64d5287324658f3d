/*
 * Rebuilds the connecting lines whenever progress is set up or changes. Both entry points lead to
 * UpdateConnections, which destroys the old lines, walks the elements of Bar in order and calls
 * Connect for neighbours whose index is below the current progress. Lines to elements at or beyond
 * the old progress grow over the animation time; the others appear at full length.
 */
namespace Tessary.Client.Game.Events.Theater.Progress;

/// <summary>Draws lines between neighbouring elements of the progress bar that the player has reached.</summary>
public sealed class TheaterEventNeighbourConnectionProgressTarget : AbstractTheaterEventProgressTarget
{
    [Wired] private readonly Template connectionTemplate = null!;
    [Wired] private readonly Node connectionContainer = null!;
    [Wired] private readonly float startDelay;

    public override void SetupProgress(int currentProgress) => UpdateConnections(currentProgress, 0, 0);

    public override void SetProgress(int currentProgress, int oldProgress, float animationTime) =>
        UpdateConnections(currentProgress, oldProgress, animationTime);

    private void UpdateConnections(int current, int old, float time)
    {
        foreach (var line in connectionContainer.Children.ToArray())
            line.Destroy();
        var elements = Bar.ProgressElements;
        if (elements.Count < current - 1)
        {
            ErrorTracking.RecordException(
                "TheaterEventNeighbourConnectionInvalidProgressReceived",
                "Got more progress than available Progress elements. "
                + $"currentProgress '{current}', availableProgressElements '{elements.Count}'");
        }

        // The element at index current - 1 serves only as an end point. With current 4 and old 2,
        // lines start at elements 0 to 2; one to index 3 is animated, one to index 1 is drawn
        // complete.
        for (var i = 0; i < Math.Min(current - 1, elements.Count); i++)
        {
            foreach (var neighbour in elements[i].Neighbours)
            {
                if (IndexOf(elements, neighbour) is var index && index < current)
                    Connect(elements[i].Node.AnchoredPosition, neighbour.Node.AnchoredPosition, index >= old ? time : 0);
            }
        }
    }

    private static int IndexOf(
        IReadOnlyList<AbstractTheaterEventProgressBarElementComponent> elements,
        AbstractTheaterEventProgressBarElementComponent sought)
    {
        for (var i = 0; i < elements.Count; i++)
        {
            if (elements[i] == sought)
                return i;
        }

        // The largest int makes an unknown neighbour fail the index < current test, which -1 would
        // pass.
        return int.MaxValue;
    }

    private void Connect(Vector2 from, Vector2 to, float time)
    {
        var line = Container.Instantiate<Image>(connectionTemplate, connectionContainer);
        var way = to - from;
        line.Node.AnchoredPosition = from;
        line.Node.LocalRotation = MathF.Atan2(way.Y, way.X) * 180 / MathF.PI;
        line.Node.SizeDelta = line.Node.SizeDelta with { X = way.Length() };
        line.FillAmount = time > 0 ? 0 : 1;
        // The delay is part of the total time: with time 1 and delay 0.3, the fill takes 0.7.
        if (time > 0)
            line.TweenFill(1, Math.Max(0, time - startDelay)).WithDelay(startDelay);
    }
}
