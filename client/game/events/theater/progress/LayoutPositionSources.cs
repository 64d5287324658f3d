/*
 * Applies a fixed layout to a progress bar, with each source handling one aspect: background
 * sprites, element positions or neighbour links. The sources keep no results of their own but
 * write straight to the images or elements. Where nodes and elements are paired, they match by
 * index, so node 0 belongs to the first step.
 */
using Tessary.Client.Core.Content.Assets;

namespace Tessary.Client.Game.Events.Theater.Progress;

/// <summary>Shows the progress bar's background, in two halves.</summary>
public sealed class TheaterEventProgressBarBackgroundPositionSource : LayoutPositionSource
{
    [Wired] private readonly Image leftImage = null!, rightImage = null!;

    [Inject] private readonly IAllAssetsProvider assets = null!;
    [Inject] private readonly ICurrencyEventDataProvider currencyEvent = null!;

    protected override void Apply(
        TheaterEventProgressBarFixedPositions layout, IReadOnlyList<AbstractTheaterEventProgressBarElementComponent> elements)
    {
        var tag = currencyEvent.GetActiveEventConfig()?.Id ?? "";
        leftImage.Sprite = assets.GetUISprite(layout.LeftSpriteName, layout.LeftSpriteBundleName, tag);
        rightImage.Sprite = assets.GetUISprite(layout.RightSpriteName, layout.RightSpriteBundleName, tag);
    }
}

public sealed class TheaterEventProgressBarFixedPositionSource : LayoutPositionSource
{
    protected override void Apply(
        TheaterEventProgressBarFixedPositions layout, IReadOnlyList<AbstractTheaterEventProgressBarElementComponent> elements)
    {
        if (layout.Nodes.Length < elements.Count)
        {
            ErrorTracking.RecordException(
                "InvalidPositionDataGiven",
                $"There are not enough positions ({layout.Nodes.Length}) for elements requested ({elements.Count})");
        }

        // Zip stops at the shorter list, so a layout that is too small still places what it can:
        // with 8 nodes and 10 elements, the last 2 keep their positions.
        foreach (var (element, node) in elements.Zip(layout.Nodes))
            element.Node.AnchoredPosition = node.AnchoredPosition;
    }
}

/// <summary>Sets the neighbours of each element. Lines connect neighbours that the player has reached.</summary>
public sealed class TheaterEventProgressBarNeighbourPositionSource : LayoutPositionSource
{
    protected override void Apply(
        TheaterEventProgressBarFixedPositions layout, IReadOnlyList<AbstractTheaterEventProgressBarElementComponent> elements)
    {
        // A layout can have more nodes than the bar has steps, so links to missing steps are
        // dropped. With 8 elements, a node with neighbours 6 and 8 links only to element 6.
        foreach (var (element, node) in elements.Zip(layout.Nodes))
            element.Neighbours = [.. node.NeighbourIndices.Where(index => index < elements.Count)
                .Select(index => elements[index])];
    }
}
