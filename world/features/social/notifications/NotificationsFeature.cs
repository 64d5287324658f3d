using Tessary.World.Content;

namespace Tessary.World.Features;

internal sealed class NotificationsFeature : Feature
{
    private const int Hour = 3_600;

    public override IEnumerable<StaticTables.Table> Tables =>
        [new("xml.technical.NotificationFilter", WireJson.Serialize((List<NotificationFilterGroupVO>)
    [
        Group("help", "res_culture", [], Notice.Polished),
        Group("trade", "res_money", [], Notice.TradeAccepted, Notice.MerchantTraded),
        Group("fellowship", "fellowship", [GameParts.Fellowships], Notice.FellowshipJoined, Notice.FellowshipLeft),
        Group("wonders", "aw_circle", [GameParts.Wonders], Notice.WonderHelped, Notice.WonderDone),
        Group("events", "seasonpass", [], Notice.SeasonChest, Notice.SeasonEnd, Notice.CauldronBrewing, Notice.CauldronEnd),
    ]))];

    /// <summary>Adds some older notices to a city that starts in a late chapter.</summary>
    public override void Found(City city, StartingWorld start, Random chance)
    {
        if (start != StartingWorld.Advanced)
            return;
        Remember(50, 3, new Notice { Type = Notice.Polished, Name = "Main Hall" });
        Remember(
            31, 5, new Notice
            {
                Type = Notice.TradeAccepted,
                Gave = "planks",
                GaveAmount = 120,
                Got = "marble",
                GotAmount = 110
            });
        Remember(20, 8, new Notice { Type = Notice.Polished, Name = "Main Hall" });
        Remember(
            6, 2, new Notice { Type = Notice.TradeAccepted, Gave = "crystal", GaveAmount = 60, Got = "silk", GotAmount = 65 });

        void Remember(int hoursAgo, int neighbour, Notice notice)
        {
            notice.Player = Locals.IdAt(neighbour);
            notice.Happened = city.Now - hoursAgo * Hour;
            Notifier.Add(city, notice);
        }
    }

    public override IEnumerable<IndicatorVO> Badges(Turn turn) =>
        [new IndicatorVO { id = Notifier.Badge, value = turn.City.UnseenNotices, group = "" }];

    public override IEnumerable<ServerResponse> Lists(Turn turn) => turn.City.LastNotice == turn.Before.City.LastNotice
        ? []
        : [new ResponseNotificationServiceGetAllNotifications { ResponseData = Notifier.DescribeAll(turn) }];

    public override void Hear(Turn turn, Deed deed)
    {
        if (deed is Looked { Badge: Notifier.Badge })
            turn.City.UnseenNotices = 0;
    }

    /// <param name="parts">The player must have unlocked one of these parts of the game, if any, to see the group.</param>
    private static NotificationFilterGroupVO Group(string name, string icon, List<string> parts, params string[] types) =>
        new() { name = name, icon = icon, types = [.. types], requirements = parts };
}
