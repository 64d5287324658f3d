namespace Tessary.World.Features;

/// <summary>The tooltips of the markers that highlight important technologies in the research tree.</summary>
internal static class FocusMarkers
{
    private static readonly (string Subject, string Title, string Description)[] All =
    [
        ("good", "Favored Goods", "Your land favors one good of each quality. Make that one, and trade it for the others."),
        ("army", "Troops", "Encounters can be settled by trade or by battle. Barracks give you the choice."),
        (GameParts.Neighbourhood, "Neighbors", "Meet the cities around yours, help them, and trade what you have too much of."),
        (GameParts.Fellowships, "Fellowships", "Join forces with other cities, and share knowledge, help and rewards."),
        ("spells", "Enchantments", "The Magic Academy turns relics into spells that hurry your city along."),
        (GameParts.Tournaments, "Tournaments", "Every week, provinces you have won call for champions, and pay them well."),
        (GameParts.Crafting, "Crafting", "Make rare things from what your city gathers. The recipes change every day."),
        (GameParts.Wonders, "Ancient Wonders", "Gather nine runes to raise one. Its power grows with every level."),
        (GameParts.Spire, "The Spire", "Climb it with your fellowship, by words or by arms, as high as you dare."),
        (GameParts.Cauldron, "The Cauldron", "Brew potions that help your city for many hours."),
        ("mana", "Mana", "Some of it fades every day, so spend it while it is fresh."),
    ];

    public static string IdOf(string subject) => $"focusmarker_{subject}";

    public static IEnumerable<FocusMarkerTooltipVO> Records() => All.Select(marker => new FocusMarkerTooltipVO
    {
        id = IdOf(marker.Subject),
        components =
        [
            new TooltipComponentVO { type = "title_", value = marker.Title },
            new TooltipComponentVO { type = "description_", value = marker.Description },
        ],
    });
}
