namespace Tessary.World.Features;

/// <summary>
/// Everybody who lives in the world, as one of them meets the others. It makes no difference who is played by a person. What is
/// changed of a <see cref="Player"/> or a <see cref="Fellowship"/> here is saved with the request.
/// </summary>
internal sealed class Players(Turn turn)
{
    private Locals Locals => turn.Realm.Locals;

    /// <summary>The best first: a player's rank is their place here, counted from 1.</summary>
    public List<Player> All =>
    [
        .. turn.SharedIds<Player>().Select(id => (int)id).Union(Locals.Ids).Select(Get).Where(player => player.Id != 0)
            .OrderByDescending(player => player.Score).ThenBy(player => player.Id),
    ];

    public List<Fellowship> Fellowships =>
    [
        .. turn.SharedIds<Fellowship>().Select(id => (int)id).Union(Locals.FellowshipIds)
            .Select(GetFellowship).Where(fellowship => fellowship.Id != 0),
    ];

    /// <summary>Those that something has happened to. No other one has members who are people, or unanswered requests.</summary>
    public List<Fellowship> StirredFellowships =>
        [.. turn.SharedIds<Fellowship>().Select(id => GetFellowship((int)id)).Where(fellowship => fellowship.Id != 0)];

    /// <summary>Null if nobody has that id, or only plays in another world.</summary>
    public Player? Find(int id) => Get(id) is { Id: not 0 } player ? player : null;

    public Player? Find(string name) =>
        All.Find(player => player.Name.Equals(name, StringComparison.OrdinalIgnoreCase));

    public Fellowship? FindFellowship(int id) => GetFellowship(id) is { Id: not 0 } fellowship ? fellowship : null;

    /// <summary>Who lives at a cell of this player's own map.</summary>
    public Player? At(int column, int row)
    {
        if (Sites.At(column, row, seenFrom: turn.Player.Site) is not { } site)
            return null;
        var (block, place) = Math.DivRem(site, 4);
        return Find(place > 0 ? Tessary.World.Features.Locals.IdAt(3 * block + place - 1) : turn.Shared<Residents>().Ids.ElementAtOrDefault(block));
    }

    /// <summary>The cell where this player finds the other's city.</summary>
    public (int Column, int Row) CellOf(Player other) => Sites.CellOf(other.Site, seenFrom: turn.Player.Site);

    public int RankOf(Player player)
    {
        // The same as the place in All, without a copy of everybody.
        return 1 + Glance().Count(other => (other.Score, -other.Id).CompareTo((player.Score, -player.Id)) > 0);
    }

    /// <summary>As in <see cref="All"/>, but only to be looked at.</summary>
    public IEnumerable<Player> Ranked() => Glance().OrderByDescending(player => player.Score).ThenBy(player => player.Id);

    /// <summary>Everybody in no order, only to be looked at: what is changed of them may be lost.</summary>
    public IEnumerable<Player> Glance()
    {
        var changed = turn.SharedIds<Player>().Select(id => (int)id).ToHashSet();
        return changed.Select(Get).Concat(Locals.Ids.Where(id => !changed.Contains(id)).Select(id => Locals.Find(id)!))
            .Where(player => player.Id != 0);
    }

    /// <summary>Leaves the fellowship that the player is in, and joins the other unless it is 0.</summary>
    public void Join(Player player, int fellowshipId, int role = Fellowship.Fellow)
    {
        if (FindFellowship(player.Fellowship) is { } left)
        {
            left.Members.Remove(player.Id);
            left.Joined.Remove(player.Id);
        }

        player.Fellowship = fellowshipId;
        if (FindFellowship(fellowshipId) is not { } fellowship)
            return;
        fellowship.Members[player.Id] = role;
        fellowship.Joined[player.Id] = turn.Now;
    }

    private Player Get(int id) => turn.Shared(id, () => Locals.Find(id) ?? new Player());

    private Fellowship GetFellowship(int id) => turn.Shared(id, () => Locals.FindFellowship(id) ?? new Fellowship());
}
