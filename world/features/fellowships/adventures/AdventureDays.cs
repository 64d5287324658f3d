namespace Tessary.World.Features;

/// <summary>
/// What happens in an adventure as time passes: computer-run members of the fellowship help, and in the end there are prizes.
/// </summary>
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
        {
            stand.Occasion = running.Id;
            stand.Size = AdventureSize.For(turn, own);
        }
        LetFellowsGive(own, stand, GiftsBefore + (int)((turn.Now - running.Start) / SecondsPerGift));
    }

    private static void Close(AdventureStand stand)
    {
        stand.Results[stand.Occasion] = stand.IsStageDone
            ? new(stand.Points, stand.Stage, [.. stand.Helpers]) : new(stand.Points, 0, []);
        stand.Occasion = 0;
        stand.Stage = 1;
        stand.IsStageDone = false;
        stand.Way = "";
        stand.Points = 0;
        stand.Gifts = 0;
        stand.Paid.Clear();
        stand.Helpers.Clear();
        stand.Pit.Clear();
    }

    private static void GivePrizes(Turn turn)
    {
        var city = turn.City;
        var stand = turn.Shared<AdventureStand>(city.AdventureFellowship);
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

        city.Adventure = 0;
        city.AdventureFellowship = 0;
    }

    // Lets computer-run members fill each chest to some 60 %. Human members have to fill the rest.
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
