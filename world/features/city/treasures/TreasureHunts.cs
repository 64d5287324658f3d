namespace Tessary.World.Features;

/// <summary>
/// Decides when chests and incidents appear around a city. In an incident, somebody needs help, and the player helps by watching
/// a video.
/// </summary>
internal static class TreasureHunts
{
    public const string OfEvent = "currency_event";

    private const int FirstChests = 3, MostChests = 6, ChestPause = 3 * 3600, IncidentPause = 4 * 3600;

    /// <summary>Seconds after which every client has noticed the end of an event.</summary>
    private const int ClearingTime = 5;

    private static readonly Pool Contents = new(
        "city_treasure", (45, Reward.Of(EventChest.Currency, 6)), (20, Reward.Of(EventChest.Currency, 12)),
        (15, Reward.Of(Resources.Knowledge, 1)), (15, Reward.Of(EventChest.Currency, 20)), (5, Reward.Of(Resources.Premium, 5)));

    public static void CatchUp(Turn turn)
    {
        var hunt = turn.City.TreasureHunt;
        if (!hunt.HasIncident && hunt.NextIncident <= turn.Now && turn.City.Has(GameParts.Videos))
            hunt.HasIncident = true;
        if (EventPlayRules.RunningTheme(turn) is not var (running, _) || !turn.City.Occasions.GetValueOrDefault(running.Id))
        {
            hunt.Chests = 0;
            if (hunt.Occasion != 0 && turn.Calendar.Find(hunt.Occasion).End + ClearingTime <= turn.Now)
                hunt.Occasion = 0;
            return;
        }

        if (hunt.Occasion != running.Id)
        {
            hunt.Occasion = running.Id;
            hunt.Chests = FirstChests;
            hunt.NextChest = turn.Now + ChestPause;
        }
        if (hunt.NextChest > turn.Now)
            return;
        var appeared = (turn.Now - hunt.NextChest) / ChestPause + 1;
        hunt.Chests = (int)Math.Min(MostChests, hunt.Chests + appeared);
        hunt.NextChest += appeared * ChestPause;
    }

    public static List<RewardVO> Open(Turn turn)
    {
        var hunt = turn.City.TreasureHunt;
        if (hunt.Chests == 0)
            throw new RefusalException("Nothing to open", "Somebody has opened this chest already.");
        hunt.Chests--;
        return turn.Give(Contents.Draw(turn.Chance));
    }

    /// <summary>Ends an incident, because the player has helped by watching a video.</summary>
    public static void Help(City city)
    {
        if (!city.TreasureHunt.HasIncident)
            throw new RefusalException("Nobody calls for help", "Somebody else has been there already.");
        city.TreasureHunt.HasIncident = false;
        city.TreasureHunt.NextIncident = city.Now + IncidentPause;
    }

    /// <summary>Returns one record for each chest, because the client counts the records.</summary>
    public static IEnumerable<TreasureVO> Chests(City city) =>
        Enumerable.Range(0, city.TreasureHunt.Chests).Select(_ => new TreasureVO { type = OfEvent });

    public static IEnumerable<TreasureVO> Incident(City city) =>
        city.TreasureHunt.HasIncident ? [new TreasureVO { type = "video_ad" }] : [];
}
