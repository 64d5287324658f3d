namespace Tessary.World.Features;

internal sealed class ShuffleEventsFeature : Feature
{
    public override IEnumerable<Resource> AddedResources =>
    [
        Resources.Plain(ShuffleBoard.Double, "Double Reward", "The next package that you open gives double.", "event_currency"),
        Resources.Plain(ShuffleBoard.Reveal, "Reveal", "Shows what is in two of the closed packages.", "event_currency"),
        Resources.Plain(ShuffleBoard.Shuffle, "New Packages", "Lays out new packages.", "event_currency"),
        .. ShuffleTheme.Powers.Select(power => Resources.Plain(power.Id, power.Name, power.Description, "event_currency")),
    ];

    public override IEnumerable<Theme> AddedThemes => ShuffleTheme.Boards;
}
