using Tessary.World.Content;

namespace Tessary.World.Features;

/// <summary>What the question mark of a window explains.</summary>
internal sealed class HelpFeature : Feature
{
    public override IEnumerable<StaticTables.Table> Tables => [StaticTables.Of("help.FeaturesHelpData", (HelpDataComponentVO[])
    [
        Screen(
            "quests", "Quests",
            Tab(
                "Quests", "Somebody always needs something", "Your people bring you their wishes, and pay for them.",
                "The quest on top tells the story and shows you the next part of the game.",
                "The others are favours. You may decline one, and somebody else will ask.",
                "Tap the sign beside a task to learn how to do it.",
                "When everything is ticked, press Finish to get the rewards."),
            Tab(
                "The great goal", "One step at a time", "The star under your name fills with every quest that you finish.",
                "Tap it to see what waits at the end.", "When it is full, tap it once more to collect.")),
    ])];

    private static HelpDataComponentVO Screen(string id, string title, params HelpTabDataVO[] tabs) =>
        new() { type = id, subType = id, title = title, tabs = [.. tabs], rules = [] };

    private static HelpTabDataVO Tab(string title, string headline, string description, params string[] instructions) =>
        new() { title = title, headline = headline, description = description, instructions = [.. instructions] };
}
