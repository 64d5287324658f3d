namespace Tessary.World.Features;

/// <summary>What all players can see of a player, real or computer-run.</summary>
[SavedAs("Player")]
internal sealed class Player
{
    public int Id { get; set; }

    public string Name { get; set; } = "";

    public string Race { get; set; } = "";

    public string Portrait { get; set; } = "";

    public string CityName { get; set; } = "";

    public string ProfileText { get; set; } = "";

    public int Chapter { get; set; }

    /// <summary>The ranking points, which decide the player's rank.</summary>
    public int Score { get; set; }

    /// <summary>The id of the player's fellowship, or 0.</summary>
    public int Fellowship { get; set; }

    public bool HasWonder { get; set; }

    public bool IsGuest { get; set; }

    /// <summary>The start of the day on which the player last played, in Unix seconds.</summary>
    public long LastSeen { get; set; }

    /// <summary>The number of the city's place in the world. See <see cref="Sites"/>.</summary>
    public int Site { get; set; }
}

/// <summary>
/// All players of the game server, real and computer-run. Changes to a <see cref="Player"/> or a <see cref="Fellowship"/> are
/// saved at the end of the request.
/// </summary>
internal sealed class Players(Turn turn)
{
    private Locals Locals => turn.Realm.Locals;

    private Ranking Ranking => turn.Realm.Rankings.Of(turn.World);

    public List<Fellowship> Fellowships =>
    [
        .. turn.SharedIds<Fellowship>().Select(id => (int)id).Union(Locals.FellowshipIds)
            .Select(GetFellowship).Where(fellowship => fellowship.Id != 0),
    ];

    /// <summary>
    /// Fellowships that have changed since the world was made. All others consist of computer-run players only.
    /// </summary>
    public List<Fellowship> ChangedFellowships =>
        [.. turn.SharedIds<Fellowship>().Select(id => GetFellowship((int)id)).Where(fellowship => fellowship.Id != 0)];

    /// <summary>Finds a player by id. Null if this world has no such player.</summary>
    public Player? Find(int id) => Get(id) is { Id: not 0 } player ? player : null;

    public Player? Find(string name) =>
        Ranked().Where(player => player.Name.Equals(name, StringComparison.OrdinalIgnoreCase))
            .MaxBy(player => player.Name == name) is { Id: var id } ? Find(id) : null;

    public Fellowship? FindFellowship(int id) => GetFellowship(id) is { Id: not 0 } fellowship ? fellowship : null;

    /// <summary>Finds the player whose city lies in this cell of the current player's map.</summary>
    public Player? At(int column, int row)
    {
        if (Sites.At(column, row, seenFrom: turn.Player.Site) is not { } site)
            return null;
        var (block, place) = Math.DivRem(site, 4);
        return Find(
            place > 0 ? Tessary.World.Features.Locals.IdAt(3 * block + place - 1)
            : turn.Shared<Residents>().Ids.ElementAtOrDefault(block));
    }

    /// <summary>The cell of the other player's city on the current player's map.</summary>
    public (int Column, int Row) CellOf(Player other) => Sites.CellOf(other.Site, seenFrom: turn.Player.Site);

    /// <summary>
    /// The other real players whose cities lie within this distance, in cells. The returned players must not be changed.
    /// </summary>
    public IEnumerable<Player> PeopleWithin(int distance) =>
        from id in turn.Shared<Residents>().Ids
        where id != turn.PlayerId
        let player = Ranking.Find(id)
        where player is not null
        let cell = CellOf(player)
        where Territory.Distance(cell.Column, cell.Row) <= distance
        select player;

    /// <summary>The player's place in <see cref="Ranked"/>, counted from 1.</summary>
    public int RankOf(Player player)
    {
        var better = Ranking.CountBetter(player);
        foreach (var own in Opened())
        {
            if (Ranking.Find(own.Id) is { } saved && Ranking.Order.Compare(saved, player) < 0)
                better--;
            if (Ranking.Order.Compare(own, player) < 0)
                better++;
        }

        return better + 1;
    }

    /// <summary>
    /// All players, sorted by rank. The returned players must not be changed. To change a player, get the object from
    /// <see cref="Find(int)"/>.
    /// </summary>
    public IEnumerable<Player> Ranked()
    {
        var opened = Opened().Order(Ranking.Order).ToList();
        var ids = opened.Select(player => player.Id).ToHashSet();
        var next = 0;
        foreach (var player in Ranking.Ranked)
        {
            if (ids.Contains(player.Id))
                continue;
            while (next < opened.Count && Ranking.Order.Compare(opened[next], player) < 0)
                yield return opened[next++];
            yield return player;
        }

        while (next < opened.Count)
            yield return opened[next++];
    }

    /// <summary>
    /// Moves a player to another fellowship, or out of every fellowship if <paramref name="fellowshipId"/> is 0.
    /// </summary>
    public void Join(Player player, int fellowshipId, int role = Fellowship.Fellow)
    {
        if (FindFellowship(player.Fellowship) is { } left)
        {
            left.Members.Remove(player.Id);
            left.Joined.Remove(player.Id);
            left.Decided.Remove(player.Id);
            if (left.Members.Keys.All(Locals.IsLocal))
                left.Decided.Clear();
        }

        player.Fellowship = fellowshipId;
        if (FindFellowship(fellowshipId) is not { } fellowship)
            return;
        fellowship.Members[player.Id] = role;
        fellowship.Joined[player.Id] = turn.Now;
    }

    /// <summary>Returns a turn for each player who is online.</summary>
    public List<Turn> Online() => [.. turn.Shared<Residents>().Ids.Where(id => turn.Realm.IsOnline(id)).Select(turn.For)];

    /// <summary>Tells all players who are online what this request has changed.</summary>
    public void TellEverybody()
    {
        // The server tells each player whose turn this request has opened.
        Online();
        _ = turn.City;
    }

    // The players that this request has loaded, and may have changed. The saved ranking does not contain these changes yet.
    private List<Player> Opened() =>
        turn.OpenedIds<Player>().ToList().ConvertAll(id => Get((int)id)).FindAll(player => player.Id != 0);

    private Player Get(int id) => turn.Shared(id, () => Locals.Find(id) ?? new Player());

    // Makes sure that the fellowship has an Archmage. Computer-run leaders can make a player Archmage during the very request in
    // which the player leaves. Then a computer-run member leads the fellowship again, because a real player may be away for good.
    private Fellowship GetFellowship(int id)
    {
        var fellowship = turn.Shared(id, () => Locals.FindFellowship(id) ?? new Fellowship());
        var members = fellowship.Members;
        if (members.Count > 0 && !members.ContainsValue(Fellowship.Archmage))
            members[members.MaxBy(member => (Locals.IsLocal(member.Key), member.Value, Find(member.Key)?.Score)).Key] =
                Fellowship.Archmage;
        return fellowship;
    }
}
