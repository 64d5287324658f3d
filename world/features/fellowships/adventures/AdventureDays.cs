namespace Tessary.World.Features;

/// <summary>What time does to an adventure: the fellows whom the world plays give something too, and at last it ends.</summary>
internal static class AdventureDays
{
    private const int SecondsPerGift = 1800, GiftsBefore = 8;

    public static void CatchUp(Turn turn)
    {
        var running = turn.Calendar.Running(Recurring.FellowshipAdventure);
        if (turn.Players.FindFellowship(turn.Player.Fellowship) is { } own)
            CatchUp(turn, own, running);
        AdventureQuests.Offer(turn);
        if (turn.City.Adventure != 0 && turn.City.Adventure != running?.Id)
            GivePrizes(turn);
    }

    private static void CatchUp(Turn turn, Fellowship own, Occasion? running)
    {
        var stand = Adventures.StandOf(turn);
        if (stand.Occasion != 0 && stand.Occasion != running?.Id)
            Close(stand);
        if (running is null)
            return;
        if (stand.Occasion != running.Id)
            (stand.Occasion, stand.Size) = (running.Id, AdventureSize.For(turn, own));
        LetFellowsGive(own, stand, GiftsBefore + (int)((turn.Now - running.Start) / SecondsPerGift));
    }

    private static void Close(AdventureStand stand)
    {
        stand.Results[stand.Occasion] = new(stand.Points, stand.IsStageDone ? stand.Stage : 0, [.. stand.Helpers]);
        (stand.Occasion, stand.Stage, stand.IsStageDone, stand.Way, stand.Points, stand.Gifts) = (0, 1, false, "", 0, 0);
        stand.Paid.Clear();
        stand.Helpers.Clear();
        stand.Pit.Clear();
    }

    private static void GivePrizes(Turn turn)
    {
        var (city, stand) = (turn.City, turn.Shared<AdventureStand>(turn.City.AdventureFellowship));
        if (stand.Occasion == city.Adventure)
            Close(stand);
        if (stand.Results.TryGetValue(city.Adventure, out var result))
        {
            var rank = AdventureRanks.RankOf(turn, city.AdventureFellowship, turn.Calendar.Find(city.Adventure));
            turn.Owe(
                Prize.FellowshipAdventure,
                [.. AdventurePrizes.OfRank(rank), .. result.Helpers.Contains(turn.PlayerId)
                    ? AdventurePrizes.OfStage(result.Stage) : []]);
        }

        (city.Adventure, city.AdventureFellowship) = (0, 0);
    }

    // One of them never gives anything, and none fills a chest to the brim: that is left to people.
    private static void LetFellowsGive(Fellowship own, AdventureStand stand, int due)
    {
        var givers = own.Members.Keys.Where(Locals.IsLocal).Order().Skip(1).ToList();
        for (; stand.Gifts < due; stand.Gifts++)
        {
            if (givers.Count == 0 || stand.IsStageDone)
                continue;
            var chests = Adventures.PlacesOf(stand)
                .Where(place => stand.IsOpen(place) && (stand.Way == "" || place.Way is "" || place.Way == stand.Way))
                .SelectMany(place => stand.ChestsOf(place).Select(chest => (place, chest)))
                .Where(each => stand.In(each.chest) < each.chest.Amount * 6 / 10).ToList();
            if (chests.Count == 0)
                continue;
            var (chosen, chest) = chests[stand.Gifts % chests.Count];
            Adventures.Put(stand, chosen, chest, givers[stand.Gifts % givers.Count], Math.Max(1, chest.Amount / 10));
        }
    }
}
