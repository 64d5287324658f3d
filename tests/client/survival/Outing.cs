using Tessary.World;

namespace Tessary.Client.Tests.Survival;

/// <summary>A place worth a visit, by the controls that lead there from the city.</summary>
/// <param name="Event">The currency event that must be on, if any.</param>
internal sealed record Outing(string? Event, params string[] Way)
{
    public static readonly Outing[] All =
    [
        new(null, "WorldMap", "Tournament"), new(null, "spireButton"), new(null, "FellowshipAdventureButton"), new(null, "WorldMap"),
        .. WorldOptions.CurrencyEvents.Select(subType => new Outing(subType, "EventHUDBanner")),
        new(null, "ChallengeEvent"), new(null, "ownBanner"), new(null, "rank"), new(null, "ancientWondersButton"), new(null, "craftingButton"),
        new(null, "inventoryButton"), new(null, "traderButton"), new(null, "techTreeButton"), new(null, "messageButton"),
        new(null, "LeftSidePanel"), new(null, "namePlate"), new(null, "premium"), new(null, "settingsButton"), new(null, "buildButton"),
    ];

    /// <summary>Where others are met.</summary>
    public static readonly Outing[] Sociable =
    [
        new(null, "ownBanner"), new(null, "messageButton"), new(null, "traderButton"), new(null, "rank"),
        new(null, "FellowshipAdventureButton"), new(null, "WorldMap"),
    ];

    public override string ToString() => string.Join(" > ", Way);
}
