namespace Tessary.World.Features;

internal sealed class FellowshipsFeature : Feature
{
    public override void CatchUp(Turn turn)
    {
        if (Locals.IsLocal(turn.PlayerId) || turn.Player.Id == 0)
            return;
        Applicants.CatchUp(turn);

        // Another player may have answered or withdrawn the request that the badge announces.
        if (turn.City.UnseenRequests > 0 && !Membership.HasRequests(turn))
            turn.City.UnseenRequests = 0;
    }

    public override void StartUp(Turn turn, StartupVO data) => data.guild = Describe(turn);

    public override IEnumerable<ServerResponse> Totals(Turn turn) =>
        Describe(turn) is { } own ? [new ResponseGuildServiceRefreshGuild { ResponseData = own }] : [];

    public override IEnumerable<ServerResponse> Lists(Turn turn) =>
        turn.Player.Fellowship != 0 || (!turn.NeedsLists && RequestsOf(turn).SetEquals(RequestsOf(turn.Before)))
            ? []
            : [new ResponseGuildServiceGetMembershipRequests { ResponseData = GuildService.GetMembershipRequests(turn, new()) }];

    public override IEnumerable<IndicatorVO> Badges(Turn turn) =>
        [new IndicatorVO { id = Membership.Badge, value = turn.City.UnseenRequests, group = "" }];

    public override void Hear(Turn turn, Deed deed)
    {
        if (deed is Looked { Badge: Membership.Badge })
            turn.City.UnseenRequests = 0;
    }

    private static HashSet<int> RequestsOf(Turn turn) =>
    [
        .. from id in turn.OpenedIds<Fellowship>().ToList()
           from request in turn.Players.FindFellowship((int)id)?.Requests ?? []
           where request.Player == turn.PlayerId
           select request.Id,
    ];

    private static GuildVO? Describe(Turn turn) =>
        turn.Players.FindFellowship(turn.Player.Fellowship) is { } own ? FellowshipRecords.Of(turn, own) : null;
}
