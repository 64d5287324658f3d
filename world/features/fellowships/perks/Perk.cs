namespace Tessary.World.Features;

/// <param name="Amounts">What each level of the perk gives, beginning with the first level.</param>
internal sealed record Perk(string Id, string Name, string Description, params int[] Amounts)
{
    private const int BasePrice = 40, Hour = 3600;

    public static readonly Perk Knowledge = new(
        "perk_knowledge_sharing", "Shared Knowledge", "Each day every fellow gets knowledge for the wonders of the others.",
        5, 10, 20, 35, 60);

    public static readonly Perk Help = new(
        "perk_advanced_help", "Lasting Help", "Culture that neighbors have helped counts twice for longer.", Hour, 2 * Hour,
        4 * Hour,
        8 * Hour, 12 * Hour);

    public static readonly Perk TournamentArchive = new(
        "perk_tournament_archive", "Tournament Archive", "Points that a tournament leaves over are kept for the next.", 200,
        350, 500, 700,
        1000);

    public static readonly Perk Spire = new(
        "perk_spire_archive", "Spire Archive", "Spirit essence that the spire leaves over is kept for the next climb.", 20, 40, 60,
        80, 100);

    public static readonly Perk[] All =
    [
        Knowledge, Help, TournamentArchive, Spire,
    ];

    public int AmountAt(int level) => Amounts.ElementAtOrDefault(level - 1);

    public int PriceAfter(int level) => BasePrice * (level + 1) * (level + 1);

    public static int AmountFor(Turn turn, Player player, Perk perk) =>
        turn.Players.FindFellowship(player.Fellowship) is { } own ? perk.AmountAt(own.Perks.GetValueOrDefault(perk.Id)) : 0;
}
