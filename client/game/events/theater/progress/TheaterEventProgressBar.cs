/*
 * Builds the elements of the bar and shows which of them are reached. Setup must run first: it
 * replaces the elements, lets the position sources place them and then shows their states. Later
 * changes go through Progress, which only refreshes the states of the existing elements. Until
 * Setup has run, the bar is empty and MaxProgress is 0.
 */
namespace Tessary.Client.Game.Events.Theater.Progress;

/// <summary>A progress bar with one element for each point that the next grand prize requires.</summary>
public sealed class TheaterEventProgressBar : CurrencyEventProgressBar
{
    [Wired] private readonly Node progressElementContainer = null!;
    [Wired] private readonly AbstractTheaterEventProgressBarPositionSource[] positionSources = [];
    [Wired] private readonly Template progressElementTemplate = null!;

    [Inject] private readonly Container container = null!;

    private AbstractTheaterEventProgressBarElementComponent[] progressElements = [];
    private int progress;

    public override int Progress
    {
        get => progress;
        set
        {
            progress = value;
            ShowStates();
        }
    }

    public override int MaxProgress => progressElements.Length;

    public override IReadOnlyList<AbstractTheaterEventProgressBarElementComponent> ProgressElements => progressElements;

    public Node ProgressElementContainer => progressElementContainer;

    public Template ProgressElementTemplate => progressElementTemplate;

    public override void Setup(int elementCount, int reachedElementCount, int collectedGrandPrizeCount)
    {
        foreach (var old in progressElementContainer.Children.ToArray())
            old.Destroy();
        // Sets the field and not the property, whose setter would call ShowStates on the old
        // elements that were just destroyed.
        progress = reachedElementCount;
        progressElements = new AbstractTheaterEventProgressBarElementComponent[elementCount];
        for (var i = 0; i < elementCount; i++)
        {
            progressElements[i] = container.Instantiate<AbstractTheaterEventProgressBarElementComponent>(
                progressElementTemplate, progressElementContainer);
        }

        // The sources receive the finished array, so each element must exist before this loop.
        foreach (var source in positionSources)
            source.CreateProgressElements(elementCount, collectedGrandPrizeCount, progressElementContainer, progressElements);
        ShowStates();
    }

    public override Vector2 GetProgressElementPosition(int index) => ElementAt(index)?.Node.LocalPosition ?? default;

    public override float GetProgressElementRotation(int index) => ElementAt(index)?.Node.LocalRotation ?? 0;

    /// <summary>
    /// Clamps the index to the nearest element: with 5 elements, -1 gives the first and 7 the last.
    /// In an empty bar the inner Max keeps the upper bound at 0, and the result is null, so callers
    /// fall back to zero values.
    /// </summary>
    private AbstractTheaterEventProgressBarElementComponent? ElementAt(int index) =>
        progressElements.ElementAtOrDefault(Math.Clamp(index, 0, Math.Max(0, progressElements.Length - 1)));

    private void ShowStates()
    {
        // With progress 3, elements 0 to 2 are reached. A progress above the element count marks
        // them all.
        for (var i = 0; i < progressElements.Length; i++)
            progressElements[i].SetState(i < progress);
    }
}
