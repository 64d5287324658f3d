using Tessary.World.Content;

namespace Tessary.World.Features;

internal sealed class TournamentsFeature : Feature
{
    public override IEnumerable<Resource> AddedResources =>
    [
        Resources.Plain(
            Tournaments.Goblets, "Trophy Goblets", "Won at tournaments. They hold exactly one potion each.", "cauldron"),
    ];

    public override IEnumerable<StaticTables.Table> Tables =>
    [
        StaticTables.Of("help.FeaturesHelpData", [TournamentHelp.Screen]),
            StaticTables.Of("Trophies", TournamentTrophies.Records()),
    ];

    public override IEnumerable<StaticTables.Table> EventFiles => Good.All.Select(good => StaticTables.OfEvent(good.Id, new()
    {
        type = "tournament",
        subtype = good.Id,
        components =
        [
            new EventIntroComponentVO { type = "tournament", subtype = good.Id, headline = NameOf(good), instructions = [] },
            new CheckpointRewardsComponentVO { checkpoints = [.. TournamentChest.All.Select(chest => chest.Record)] },
        ],
    }));

    public static bool IsOpenTo(City city) =>
        city.Has(GameParts.Tournaments) && !city.IsTutorialPending && GreatGoal.Of(city) is null;

    public override SeasonalEventVO? TakeUp(Turn turn, Occasion occasion) =>
        occasion.Kind == Recurring.Tournament && IsOpenTo(turn.City)
        ? new() { name = NameOf(Tournaments.GoodOf(occasion)) } : null;

    public override void CatchUp(Turn turn)
    {
        if (!Locals.IsLocal(turn.PlayerId) && turn.Player.Id != 0)
            TournamentRounds.CatchUp(turn);
    }

    public override IEnumerable<string> UnlockedParts(Turn turn) =>
        Tournaments.Running(turn) is not null && !Tournaments.IsInTime(turn) ? [Tournaments.TooLate] : [];

    public override bool UseOn(Turn turn, InstantItem item, TargetVO target)
    {
        if (target is not ProvinceTargetVO { r: var column, q: var row } || item.SecondsSaved == 0
            || Tournaments.Find(turn, column, row) is not { } province || province.SecondsLeft(turn.City) == 0)
            return false;
        Tournaments.Hurry(turn, province, item.SecondsSaved);
        return true;
    }

    public override void StartUp(Turn turn, StartupVO data) => turn.Responses.Add(Points(turn));

    public override IEnumerable<ServerResponse> Totals(Turn turn) => [Points(turn), TournamentRecords.AllProvinces(turn)];

    public override IEnumerable<ServerResponse> Lists(Turn turn) =>
        Tournaments.Running(turn) is null
        || (!turn.NeedsLists && Tournaments.StandingOf(turn).Total == Tournaments.StandingOf(turn.Before).Total)
            ? []
            : [new ResponseTournamentServiceGetTournamentOverview { ResponseData = TournamentRecords.Standing(turn) }];

    private static ServerResponse Points(Turn turn) => new ResponseTournamentServiceUpdateTournamentPoints
    {
        ResponseData = Tournaments.Running(turn) is null ? 0 : Tournaments.StandingOf(turn).Total,
    };

    private static string NameOf(Good good) => $"{good.Name} Tournament";
}
