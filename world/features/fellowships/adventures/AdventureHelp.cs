namespace Tessary.World.Features;

internal static class AdventureHelp
{
    public static HelpDataComponentVO Screen => new()
    {
        type = Adventures.Type,
        subType = Adventures.Type,
        title = "Fellowship Adventure",
        rules = [],
        tabs =
        [
            Tab(
                "The way", "Across the map together",
                "Three ways lead to the flag. Your fellowship needs to finish only one of them.",
                "Open a waypoint and put into its chests what it asks for.",
                "When all its chests are full, the next waypoint opens.",
                "Whoever has given something gets a share of the stage's chest."),
            Tab(
                "The things", "What you need on the way",
                "Satchels, lanterns, horns and badges are earned at home.",
                "Open the adventure's quests in your quest panel.",
                "Quests with a number can be collected several times at once.",
                "After three stages the endless pit waits, for fame alone."),
        ],
    };

    private static HelpTabDataVO Tab(string title, string headline, string description, params string[] instructions) =>
        new() { title = title, headline = headline, description = description, instructions = [.. instructions] };
}
