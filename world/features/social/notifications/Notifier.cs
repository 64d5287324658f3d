namespace Tessary.World.Features;

/// <summary>Tells players what has happened to their cities.</summary>
internal static class Notifier
{
    public const string Badge = "notifications";

    private const int MaxNotices = 60;

    /// <summary>Adds a notice for a player. Computer-run players get none.</summary>
    /// <param name="replaced">The id of an earlier notice, which is removed if the player has not seen it yet.</param>
    public static void Tell(Turn turn, Notice notice, int replaced = 0)
    {
        if (Locals.IsLocal(turn.PlayerId))
            return;
        notice.Happened = turn.Now;
        if (turn.City.Notices.TakeLast(turn.City.UnseenNotices).FirstOrDefault(each => each.Id == replaced) is { } unseen)
        {
            turn.City.Notices.Remove(unseen);
            turn.City.UnseenNotices--;
        }

        // If a player gives points to the same wonder several times in a row, the unseen notices are combined into one.
        if (notice.Type == Notice.WonderHelped
            && turn.City is { UnseenNotices: > 0, Notices: [.., { Type: Notice.WonderHelped } last] }
            && (last.Player, last.Building) == (notice.Player, notice.Building))
        {
            notice.Points += last.Points;
            turn.City.Notices.Remove(last);
            turn.City.UnseenNotices--;
        }

        Add(turn.City, notice);
        turn.City.UnseenNotices++;
    }

    public static void Add(City city, Notice notice)
    {
        notice.Id = ++city.LastNotice;
        city.Notices.Add(notice);
        if (city.Notices.Count > MaxNotices)
            city.Notices.RemoveAt(0);
    }

    public static List<AbstractNotificationVO> DescribeAll(Turn turn) =>
        turn.City.Notices.ConvertAll(notice => Describe(turn, notice));

    private static AbstractNotificationVO Describe(Turn turn, Notice notice)
    {
        AbstractNotificationVO record = notice.Type switch
        {
            Notice.Polished => new NeighborlyHelpNotificationVO
            {
                entityId = $"{notice.Building}",
                entityName = notice.Name,
                visit_state = Helping.ReturnOf(turn, notice.Player),
            },
            Notice.TradeAccepted => new TradeAcceptedNotificationVO
            {
                offer = new CityGoodVO { good_id = notice.Gave, value = notice.GaveAmount },
                need = new CityGoodVO { good_id = notice.Got, value = notice.GotAmount },
            },
            Notice.MerchantTraded => new TradedWithMerchantNotificationVO(),
            Notice.CauldronBrewing or Notice.CauldronEnd => new CauldronStateChangeNotificationVO(),
            Notice.SeasonChest or Notice.SeasonEnd => new SeasonPassNotificationVO(),
            Notice.WonderHelped => new AncientWonderResearchContributedNotificationVO
            {
                entityId = notice.Building,
                entityName = notice.Name,
                knowledgePoints = notice.Points,
            },
            Notice.WonderDone =>
                new AncientWonderResearchFinishedNotificationVO { entityId = notice.Building, entityName = notice.Name },
            _ => new GuildNotificationVO { guild_name = notice.Name },
        };
        record.id = notice.Id;
        record.type = notice.Type;
        record.is_read = notice.IsRead;
        record.timestamp = (int)notice.Happened;
        record.other_player = turn.Players.Find(notice.Player) is { } player ? PlayerRecords.WithPlace(turn, player) : null;
        return record;
    }
}
