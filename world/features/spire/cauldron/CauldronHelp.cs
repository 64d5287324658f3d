/*
 * Holds the help window's text for the cauldron, with one tab for each active phase of the week,
 * which CauldronFeature.Tables publishes.
 */
namespace Tessary.World.Features;

internal static class CauldronHelp
{
    /// <summary>
    /// The text repeats rules that the code keeps elsewhere, and nothing links the two. A change to
    /// Brewing.MostGoblets, to the phases in CauldronWeek or to the donation formulas needs a
    /// matching change here.
    /// </summary>
    public static readonly HelpDataComponentVO Screen = new()
    {
        type = "cauldron",
        subType = "cauldron",
        title = "The Witch's Cauldron",
        rules = [],
        tabs =
        [
            new()
            {
                // "Up to ten" is the limit in Brewing.MostGoblets. A player who owns fewer goblets
                // fills only those.
                title = "Brewing",
                headline = "A little of everything",
                description = "Once a week the witch fills up to ten of the trophy goblets that you win at tournaments.",
                instructions =
                [
                    "Add ingredients. The more there are, the likelier each goblet triggers a potion effect.",
                    "Every ingredient feeds some effects and spoils another. Watch the forecast.",
                    "Ingredients that are not fresh this week cost diamonds.",
                    "Spell fragments make effects stronger and longer. Drink, and they work in your city until their time is over.",
                ],
            },
            new()
            {
                title = "Studying",
                headline = "A witch never stops learning",
                description = "After the brew there is time for the books.",
                instructions =
                [
                    "Spend witch points to raise the levels of potion effects.",
                    "Donate goods for more witch points. Each donation costs more than the last, and brings more.",
                    "Research a whole chapter to earn a diploma, which unlocks another effect.",
                ],
            },
        ],
    };
}
