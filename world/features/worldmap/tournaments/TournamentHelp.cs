namespace Tessary.World.Features;

internal static class TournamentHelp
{
    private const string Id = "tournament_one_encounter";

    public static HelpDataComponentVO Screen => new()
    {
        type = Id,
        subType = Id,
        title = "Tournament",
        rules = [],
        tabs =
        [
            Tab(
                "Provinces", "Every province is an arena",
                "Provinces that you have cleared open for the tournament, one after the other.",
                "Win by force, or feed the crowd with your goods.",
                "A province that was won closes for a while. Each of its six rounds is harder than the last, and pays more.",
                "Diamonds and instants open it earlier."),
            Tab(
                "Chests", "Your fellowship wins together",
                "The points of all fellows count for the same chests. Fellows who join later score from the next tournament on.",
                "Earn at least one point yourself to get your share when the tournament ends.",
                "After ten chests the bonus chests wait for you.",
                "A Mage can unlock the next chest with points from the archive."),
        ],
    };

    private static HelpTabDataVO Tab(string title, string headline, string description, params string[] instructions) =>
        new() { title = title, headline = headline, description = description, instructions = [.. instructions] };
}
