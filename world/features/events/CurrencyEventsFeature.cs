/*
 * Connects currency events to the game. Its tables, resources, pools and themes come from the
 * theme lists and EventFile, while its turn methods leave the rules to EventPlayRules and report
 * the results to the client. They read the city's EventPlay, so CatchUp has to come first in a
 * turn: until it has, the data may still be that of the previous event.
 */
using Tessary.World.Content;

namespace Tessary.World.Features;

internal sealed class CurrencyEventsFeature : Feature
{
    /// <summary>
    /// The type is taken from the first calendar entry with the theme's id as its subtype. A theme
    /// without such an entry makes First throw.
    /// </summary>
    public override IEnumerable<StaticTables.Table> EventFiles =>
        from theme in Theme.All
        let type = Calendar.CurrencyEvents.First(each => each.SubType == theme.Id).Type
        select StaticTables.OfEvent(theme.Id, EventFile.Of(theme, type));

    public override IEnumerable<Resource> AddedResources =>
    [
        Resources.Plain(EventChest.Payback, "Event Progress", "Brings the next prize of the festival closer.", "event_currency"),
        Resources.Plain(
            EventChest.Charges, "Exchange Charges", "Each exchanges the exclusive reward of the day for another.",
            "event_currency"),
    ];

    public override IEnumerable<StaticTables.Table> Tables =>
    [
        StaticTables.Of("effects.EffectConfigs", [RoyalPass.QuestBonus]),
        StaticTables.Of(
            "rewards.intermediate.IntermediateRewards",
            Theme.Stages.Where(theme => theme.HasPrizeChests).SelectMany(EventFile.PrizesOnTheWay)),
    ];

    public override IEnumerable<Pool> AddedPools => Theme.All.SelectMany(EventFile.Pools);

    public override IEnumerable<Theme> AddedThemes => [.. Theme.Stages, .. Journeys.All];

    /// <summary>
    /// What changes whenever the player opens a chest: prizes won, chests on offer, and progress in the league.
    /// </summary>
    public static IEnumerable<ServerResponse> Chests(Turn turn) =>
    [
        new ResponseChestsServiceUpdateUnavailableChests { ResponseData = EventPlayRules.PrizesGone(turn) },
        .. EventPlayRules.RunningTheme(turn) is var (running, theme)
            ? (ServerResponse[])
            [
                new ResponseChestsServiceGetEventChestRotation { ResponseData = EventPlayRules.Rotation(turn, theme) },
                EventLeagues.Progress(turn, running),
            ]
            : [],
    ];

    public override void CatchUp(Turn turn) => EventPlayRules.CatchUp(turn);

    public override void Hear(Turn turn, Deed deed)
    {
        // Reacts to the token and not to the purchase, so the pass counts however the player
        // gained it. The flag lasts until CatchUp creates the EventPlay of the next event.
        if (deed is Gained { Type: Reward.OfToken, Id: RoyalPass.Token })
            turn.City.EventPlay.HasRoyalPass = true;
    }

    /// <summary>
    /// Hides events from new players until they have reached every <see cref="GreatGoal"/>, the goals of their first days.
    /// </summary>
    public override SeasonalEventVO? TakeUp(Turn turn, Occasion occasion) =>
        EventPlayRules.ThemeOf(occasion) is { } theme && !turn.City.IsTutorialPending && GreatGoal.Of(turn.City) is null
            ? new SeasonalEventVO { name = theme.Name, properties = EventPlayRules.Properties(turn, occasion) }
            : null;

    /// <summary>
    /// The pass flag outlives the event, so the check for a running event is what ends the bonus.
    /// The bonus is given the seconds that remain until then.
    /// </summary>
    public override IEnumerable<EffectVO> Effects(Turn turn) =>
        turn.City.EventPlay.HasRoyalPass && EventPlayRules.RunningTheme(turn) is var (running, _)
            ? [RoyalPass.Bonus((int)(running.End - turn.Now))]
            : [];

    public override void StartUp(Turn turn, StartupVO data)
    {
        // The same list is sent again as a response by Chests below.
        data.idsOfUnavailableChests = EventPlayRules.PrizesGone(turn);
        turn.Responses.AddRange(Chests(turn));
    }

    public override IEnumerable<ServerResponse> Totals(Turn turn) =>
        [.. Chests(turn), new ResponseEpisodicRewardsServiceGetRewards { ResponseData = EpisodicRewardsService.Describe(turn) }];
}
