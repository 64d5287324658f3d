namespace Tessary.World.Features;

/// <summary>The ranking of all players of a world, as last saved. The players in it must not be changed.</summary>
internal sealed class Ranking
{
    /// <summary>Sorts players by their points. The best player comes first.</summary>
    public static readonly Comparer<Player> Order =
        Comparer<Player>.Create((left, right) => (right.Score, left.Id).CompareTo((left.Score, right.Id)));

    private readonly Dictionary<int, Player> players;
    private readonly List<Player> ranked;

    public Ranking(IEnumerable<Player> everybody)
    {
        players = everybody.ToDictionary(player => player.Id);
        ranked = [.. players.Values.Order(Order)];
    }

    public IReadOnlyList<Player> Ranked => ranked;

    public Player? Find(int id) => players.GetValueOrDefault(id);

    /// <summary>How many players rank before this player. The player does not have to be in the ranking.</summary>
    public int CountBetter(Player player) => ranked.BinarySearch(player, Order) is var place && place < 0 ? ~place : place;

    public void Put(int id, Player player)
    {
        if (players.Remove(id, out var old))
            ranked.RemoveAt(ranked.BinarySearch(old, Order));
        if (player.Id == 0)
            return;
        players.Add(id, player);
        ranked.Insert(CountBetter(player), player);
    }
}
