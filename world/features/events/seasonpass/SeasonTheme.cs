namespace Tessary.World.Features;

/// <summary>What a season is called and how it presents itself.</summary>
/// <param name="Id">The season's id, such as "season_joy".</param>
internal sealed record SeasonTheme(string Id, string Name, string Greeting, string[] Instructions)
{
    /// <summary>The themes of the seasons, which take turns.</summary>
    public static readonly SeasonTheme[] All =
    [
        new(
            "season_dreams", "Season of Dreams", "The Season of Dreams Begins",
            [
                "Moonflowers open all over the city. Four small quests a day and ten bigger ones each week fill your basket with petals.",
                "Petals lift you from level to level, and every level has a reward for you.",
            ]),
        new(
            "season_joy", "Season of Joy", "The Season of Joy Begins",
            [
                "There is music in every street, and nobody can remember why they were ever in a hurry. Do your quests, and the petals come to you.",
                "Petals lift you from level to level, and every level has a reward for you.",
            ]),
    ];

    public static SeasonTheme? Find(string id) => Array.Find(All, theme => theme.Id == id);
}
