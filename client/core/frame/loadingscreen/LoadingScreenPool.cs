namespace Tessary.Client.Core.Frame.LoadingScreen;

/// <summary>
/// Background pictures for the loading screen while no event is running. Each time the loading screen opens, it shows
/// another one.
/// </summary>
public sealed class LoadingScreenPool
{
    private int currentIndex;

    public enum Order
    {
        Sequence,
        Random,
    }

    public Order Mode { get; init; }

    /// <summary>Whether the default picture is one of the pictures that take turns.</summary>
    public bool IncludeDefaultScreen { get; init; } = true;

    public Sprites[] LoadingScreens { get; init; } = [];

    private int MinIndex => IncludeDefaultScreen ? -1 : 0;

    /// <summary>
    /// Gets the next picture, in two halves. Null means that the default picture comes next, or that a half is missing.
    /// </summary>
    public Sprites? GetNext()
    {
        if (LoadingScreens.Length == 0)
            return null;
        var entry = LoadingScreens.ElementAtOrDefault(currentIndex);
        var choices = LoadingScreens.Length - MinIndex;
        var step = Mode == Order.Random ? Stage.Current.Get<RandomSource>().Range(1, choices) : 1;
        currentIndex = MinIndex + (currentIndex - MinIndex + step) % choices;
        return entry is { Left: not null, Right: not null } ? entry : null;
    }

    public sealed class Sprites
    {
        public Sprite? Left { get; init; }

        public Sprite? Right { get; init; }
    }
}
