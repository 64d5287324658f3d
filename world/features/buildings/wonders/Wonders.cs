using System.Numerics;

namespace Tessary.World.Features;

/// <summary>
/// The rules for ancient wonders. Before each level can be built, the player must insert runes or gather knowledge, depending on
/// the level.
/// </summary>
internal static class Wonders
{
    public const int LimitReached = 19_000;
    public const string BrokenShards = "broken_shards";
    public const string FreeKnowledge = "guild_progression_free_kp";
    public const int ShardsForRune = 10, OwnPointsPerShard = 10, OthersPointsPerShard = 15;

    public const int Day = 86_400;

    // The prizes for giving the most knowledge to another player's wonder, best first.
    private static readonly (string Chest, int BrokenShards, int Coins)[] Prizes =
        [("gold", 6, 40_000), ("silver", 4, 25_000), ("bronze", 2, 15_000), ("wood", 1, 8000)];

    public static int PrizePlaces => Prizes.Length;

    /// <summary>The unlocked wonders that the city can work on at the moment.</summary>
    public static IEnumerable<Design> Known(City city) => WonderDesigns.Of(city.People)
        .Where(design => city.Researched.Contains(design.Technology!)
            && !city.Absent.Exists(each => each.BlueprintId.StartsWith(design.BaseName, StringComparison.Ordinal)));

    public static Design Find(City city, string? baseName) =>
        Known(city).FirstOrDefault(design => design.BaseName == baseName)
        ?? throw new RefusalException("Unknown wonder", "Nobody here knows how to raise that wonder.");

    /// <summary>Resets the gathered runes and knowledge of each wonder that has reached a new level.</summary>
    public static void Align(City city) => Align(city, city.Now);

    /// <inheritdoc cref="Align(City)"/>
    /// <param name="since">When the level was reached.</param>
    public static void Align(City city, long since)
    {
        foreach (var design in Known(city))
        {
            var next = 1 + (city.Buildings.Find(each => each.Blueprint.Design.Key == design.Key)?.Finished?.Level ?? 0);
            if (city.WonderPhases.GetValueOrDefault(design.Key)?.Level != next)
                city.WonderPhases[design.Key] = new WonderPhase { Level = next, Since = since };
        }
    }

    public static void RequireComplete(City city, Blueprint blueprint)
    {
        if (blueprint.Role == Role.Wonder
            && city.WonderPhases.GetValueOrDefault(blueprint.Design.Key) is not { IsComplete: true } phase)
            throw new RefusalException("Not ready yet", "Insert all runes or gather all knowledge first.");
    }

    public static void InsertRune(City city, Design design)
    {
        var phase = city.WonderPhases[design.Key];
        if (!phase.NeedsRunes || phase.IsComplete)
            throw new RefusalException("No runes needed", "This wonder needs no more runes now.");
        Treasury.Pay(city, WonderDesigns.ShardsOf(design), 1);
        var free = Enumerable.Range(0, BitOperations.PopCount(WonderPhase.FullMask))
            .Where(slot => (phase.Runes & 1 << slot) == 0);
        phase.Runes |= 1 << free.ElementAt((int)(city.Now % free.Count()));
    }

    /// <param name="withDiamonds">Whether diamonds replace the broken shards that the player does not have.</param>
    public static void ForgeRune(City city, Design design, bool withDiamonds)
    {
        var broken = Math.Min(city.Stock[BrokenShards], ShardsForRune);
        if (withDiamonds)
            Treasury.Pay(city, Resources.Premium, Prices.OfBrokenShards(ShardsForRune - broken));
        Treasury.Pay(city, BrokenShards, withDiamonds ? broken : ShardsForRune);
        Treasury.Receive(city, WonderDesigns.ShardsOf(design), 1);
    }

    /// <summary>How many more points others may give to this player's wonders today; -1 for any number.</summary>
    public static int RoomForHelp(Turn owner)
    {
        // Only some computer-run players limit the help that they take.
        if (!Locals.IsLocal(owner.PlayerId) || owner.PlayerId % 5 != 0)
            return -1;
        return Math.Max(0, 25 - (owner.City.WonderHelpDay == owner.Now / Day ? owner.City.WonderHelp : 0));
    }

    /// <summary>Adds knowledge points to a wonder, but no more than it still needs. Returns how many were added.</summary>
    public static int Invest(Turn giver, int ownerId, string? baseName, int points)
    {
        var owner = Owner(giver, ownerId);
        var city = owner.City;
        var design = Find(city, baseName);
        var phase = city.WonderPhases[design.Key];
        var taken = Math.Min(points, phase.Missing);
        if (points < 1 || taken < 1 || phase.NeedsRunes)
            throw new RefusalException("Not needed", "This wonder takes no knowledge points now.");
        if (owner != giver)
            ReceiveHelp(owner, taken);
        phase.Given[giver.PlayerId] = phase.Given.GetValueOrDefault(giver.PlayerId) + taken;
        var building = city.Buildings.Find(each => each.Blueprint.Design.Key == design.Key)!;
        if (owner != giver)
        {
            giver.City.WondersHelped.Add($"{ownerId}:{design.Key}");
            Notifier.Tell(owner, new Notice
            {
                Type = Notice.WonderHelped,
                Player = giver.PlayerId,
                Name = building.Blueprint.Design.Name,
                Building = building.Id,
                Points = taken,
            });
            if (phase.IsComplete)
                Notifier.Tell(
                    owner, new Notice
                    {
                        Type = Notice.WonderDone,
                        Name = building.Blueprint.Design.Name,
                        Building = building.Id
                    });
        }

        if (phase.IsComplete)
        {
            phase.Since = city.Now;
            PayOut(giver, owner, phase);
        }

        return taken;
    }

    public static Turn Owner(Turn turn, int ownerId) =>
        ownerId == turn.PlayerId ? turn
        : turn.Players.Find(ownerId) is not null ? turn.For(ownerId)
        : throw new RefusalException("Player not found", "Nobody here knows that player.");

    /// <summary>The other players who have given points to a wonder, most points first.</summary>
    public static IEnumerable<(int Player, int Points)> Helpers(int ownerId, WonderPhase phase) =>
        from given in phase.Given
        where given.Key != ownerId
        orderby given.Value descending, given.Key
        select (given.Key, given.Value);

    public static (string Chest, Reward[] Rewards)? PrizeOf(int place) => place >= Prizes.Length ? null
        : (Prizes[place].Chest,
            [Reward.Of(BrokenShards, Prizes[place].BrokenShards), Reward.Of(Resources.Money, Prizes[place].Coins)]);

    private static void ReceiveHelp(Turn owner, int points)
    {
        var room = RoomForHelp(owner);
        if (room >= 0 && points > room)
            throw new RefusalException("Enough for today", $"{owner.Player.Name} has had a lot of help today.", LimitReached);
        var today = owner.Now / Day;
        if (owner.City.WonderHelpDay != today)
        {
            owner.City.WonderHelpDay = today;
            owner.City.WonderHelp = 0;
        }
        owner.City.WonderHelp += points;
    }

    private static void PayOut(Turn giver, Turn owner, WonderPhase phase)
    {
        if (phase.IsPaidOut)
            return;
        phase.IsPaidOut = true;
        foreach (var (place, (player, _)) in Helpers(owner.PlayerId, phase).Take(PrizePlaces).Index())
        {
            var rewards = PrizeOf(place)!.Value.Rewards;
            if (player == giver.PlayerId)
                giver.Responses.Add(new ResponseAncientWonderServiceShowHelpReward { ResponseData = giver.Give(rewards) });
            else if (!Locals.IsLocal(player))
                giver.For(player).Owe(Prize.AncientWonder, rewards);
        }
    }
}
