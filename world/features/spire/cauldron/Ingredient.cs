/*
 * Lists what can go into the cauldron and decides which ingredients are stale in a given week.
 * Brewing checks recipes against the list and charges premium for the stale ones, and
 * CauldronRecords marks the same ones for the client.
 */
namespace Tessary.World.Features;

internal sealed record Ingredient(string Id, string Name, string Description)
{
    /// <summary>All twelve ingredients. The client's window has no more places.</summary>
    public static readonly Ingredient[] All =
    [
        new("moonpetals", "Moon Petals", "Picked at midnight, by someone who would rather have been asleep."),
        new("toadstools", "Polite Toadstools", "They make room for any toad that asks."),
        new("emberroot", "Ember Root", "Keep it in a bucket. Keep the bucket outside."),
        new("dragonscales", "Shed Dragon Scales", "The dragon was glad to be rid of them. They itch."),
        new("starsalt", "Star Salt", "A pinch is plenty. Two pinches are a constellation."),
        new("owlfeathers", "Owl Feathers", "Each of them knows one thing. None will say which."),
        new("thunderhoney", "Thunder Honey", "The bees count the seconds between flash and rumble."),
        new("frostberries", "Frostberries", "Ripe when they start to shiver."),
        new("goldleaf", "Gold Leaf", "It really does grow on trees. The trees are very well guarded."),
        new("rustmoss", "Rust Moss", "Found wherever a knight has sat down for too long."),
        new("cobwebs", "Fresh Cobwebs", "Spun to order. Please tip the spider."),
        new("bottledfog", "Bottled Fog", "Nobody can see what is in it, which is how you know."),
    ];

    private const int StaleCount = 4;

    /// <summary>The ids of the ingredients that the witch could not find fresh this week. They cost diamonds.</summary>
    public static HashSet<string> StaleOnes(Turn turn)
    {
        var ids = All.Select(each => each.Id).ToArray();
        // The seed depends only on the realm and the week, so all players of a realm get the same
        // four without anything being saved, and every call in that week agrees. Reordering or
        // extending All changes the selection at once, even within a week. An overflow in the seed
        // simply wraps around.
        new Random(unchecked(turn.Realm.Seed * 31 + (int)new CauldronWeek(turn).Number)).Shuffle(ids);
        return [.. ids.Take(StaleCount)];
    }
}
