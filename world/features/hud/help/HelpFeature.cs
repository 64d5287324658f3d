using Tessary.World.Content;

namespace Tessary.World.Features;

/// <summary>The help pages that open when the player clicks a window's question mark.</summary>
internal sealed class HelpFeature : Feature
{
    public override IEnumerable<StaticTables.Table> Tables => [StaticTables.Of("help.FeaturesHelpData", (HelpDataComponentVO[])
    [
        Screen(
            "quests", "Quests",
            Tab(
                "Quests", "Somebody always needs something", "Your people bring you their wishes, and pay for them.",
                "Some quests tell the story and show you the next part of the game.",
                "The others are favors. You may decline one, and somebody else will ask a little later.",
                "Click the sign beside a task to learn how to do it.",
                "When everything is ticked, press Finish to get the rewards."),
            Tab(
                "The great goal", "One step at a time", "The bar under your name fills with every quest that you finish.",
                "Click it to see what waits at the end.", "When it is full, click it once more to collect.")),
        Screen(
            "mana", "Mana",
            Tab(
                "Mana", "It will not be kept", "Some gardens give mana, which later chapters are built with.",
                "Collect it like coins, by clicking the garden.",
                "Each morning a part of what you have is gone.",
                "So use it soon, and don't save more than you need.")),
        Screen(
            "evolving_buildings", "Evolving buildings",
            Tab(
                "Stages", "They grow with you", "These buildings climb from stage to stage, and give more at each.",
                "Events bring the item that your building evolves with.",
                "Use it on the building's own page of stages.",
                "The page of stages shows what the next one will bring.")),
        Screen(
            "gr9", "The Constructs",
            Tab(
                "Gate", "They come in parts", "Through the Clockwork Gate your guests bring mainsprings and lenses.",
                "Each delivery is paid for with cogwheels.",
                "Research what they can bring, then choose it at the gate.",
                "A better gate makes their works more productive."),
            Tab(
                "Works", "One cog drives the next", "The Assembly Works make cogwheels, for coins.",
                "Choose a short or a long run, as in a workshop.",
                "Collect the cogwheels, and spend them at the gate.",
                "Upgrades of both buildings ask for what the gate brings.")),
        Screen(
            "ancient_wonders", "Ancient wonders",
            Tab(
                "Research", "Knowledge lets it grow", "Most levels of a wonder need knowledge points.",
                "Give knowledge points to its research. Others may help you, and you may help them.",
                "Those who help the most get a chest."),
            Tab(
                "Runes", "Runes wake it up", "The first and the fourth level each need a circle of nine rune shards.",
                "Shards turn up in provinces and with new technologies.",
                "Ten broken shards make a rune of your choice.",
                "When the circle is full, the wonder can be built or rise a level.")),
    ])];

    private static HelpDataComponentVO Screen(string id, string title, params HelpTabDataVO[] tabs) =>
        new() { type = id, subType = id, title = title, tabs = [.. tabs], rules = [] };

    private static HelpTabDataVO Tab(string title, string headline, string description, params string[] instructions) =>
        new() { title = title, headline = headline, description = description, instructions = [.. instructions] };
}
