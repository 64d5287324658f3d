namespace Tessary.World.Features;

internal sealed class ShuffleEventsFeature : Feature
{
    public override IEnumerable<Resource> AddedResources =>
    [
        Resources.Plain(ShuffleBoard.Double, "Double Reward", "The next find brings double.", "event_currency"),
        Resources.Plain(ShuffleBoard.Reveal, "Reveal", "Shows two finds that are still hidden.", "event_currency"),
        Resources.Plain(ShuffleBoard.Shuffle, "New Round", "Lays everything out anew.", "event_currency"),
        .. ShuffleTheme.Powers.Select(power => Resources.Plain(power.Id, power.Name, power.Description, "event_currency")),
    ];

    public override IEnumerable<Theme> AddedThemes => ShuffleTheme.Boards;
}
