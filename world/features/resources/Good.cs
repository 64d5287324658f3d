namespace Tessary.World.Features;

/// <summary>One of the nine goods. Each of the three chains has one good of each quality (1 to 3).</summary>
/// <param name="Label">The good's name in the id of the building that produces it.</param>
internal sealed record Good(string Id, string Label, string Name, int Quality, int Chain, string Description)
{
    public static readonly Good[] All =
    [
        new("marble", "Marble", "Marble", 1, 1, "Cool, pale and patient. Every great hall begins as a block of it."),
        new("steel", "Steel", "Steel", 1, 2, "Holds an edge, a hinge or a roof, whichever is asked of it."),
        new("planks", "Planks", "Planks", 1, 3, "Sawn straight and dried slowly, ready for any carpenter."),
        new("crystal", "Crystal", "Crystal", 2, 1, "Grown in the dark, so that it knows what to do with light."),
        new("scrolls", "Scrolls", "Scrolls", 2, 2, "What one generation found out, rolled up for the next."),
        new("silk", "Silk", "Silk", 2, 3, "Lighter than a promise and rather more durable."),
        new("elixir", "Elixir", "Elixir", 3, 1, "A whole summer's herbs in a bottle the size of a thumb."),
        new("magic_dust", "MagicDust", "Magic Dust", 3, 2, "What is left when a spell has gone well. Do not sneeze."),
        new("gems", "Gems", "Gems", 3, 3, "Cut by steady hands and counted by nervous ones."),
    ];

    public string Relic => "relic_" + Id;

    /// <summary>
    /// The good with this quality and <see cref="Chain"/>. After chain 3 comes chain 1 again, so a higher number can be given.
    /// </summary>
    public static Good Of(int quality, int chain) => All[(quality - 1) * 3 + (chain + 2) % 3];
}
