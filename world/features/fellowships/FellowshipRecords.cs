namespace Tessary.World.Features;

/// <summary>Describes fellowships to the client.</summary>
internal static class FellowshipRecords
{
    private const int Hour = 3600;

    /// <summary>Describes a fellowship. Only its members see its applications and invitations.</summary>
    public static GuildVO Of(Turn turn, Fellowship fellowship)
    {
        var standing = Standings(turn).Find(each => each.Fellowship == fellowship.Id);
        var requests = fellowship.Members.ContainsKey(turn.PlayerId) ? fellowship.Requests : [];
        return new GuildVO
        {
            id = fellowship.Id,
            name = fellowship.Name,
            description = fellowship.Description,
            banner = fellowship.Banner,
            members =
            [
                .. from member in fellowship.Members
                   let player = turn.Players.Find(member.Key)
                   where player is not null
                   orderby member.Value descending, player.Score descending, player.Id
                   select MemberOf(turn, player, member.Value, fellowship),
            ],
            invitation_allowed = fellowship.TakesInvitations,
            member_acquisition_type = fellowship.Admission,
            created_at = (int)fellowship.Founded,
            applications = [.. requests.Where(each => each.InvitedBy == 0).Select(each => ApplicationOf(turn, fellowship, each))],
            invitations = [.. requests.Where(each => each.InvitedBy != 0).Select(each => InvitationOf(turn, fellowship, each))],
            rank = standing.Rank,
            points = standing.Points,
            trophies = [.. fellowship.Trophies.Select(trophy => new TrophyVO { id = trophy.Key, amount = trophy.Value })],
            level = Progression.LevelOf(fellowship),
        };
    }

    public static GuildApplicationVO ApplicationOf(Turn turn, Fellowship fellowship, MembershipRequest request) =>
        Fill(new GuildApplicationVO(), turn, fellowship, request, request.Player);

    public static GuildInvitationVO InvitationOf(Turn turn, Fellowship fellowship, MembershipRequest request)
    {
        var record = Fill(new GuildInvitationVO(), turn, fellowship, request, request.InvitedBy);
        record.invited_player = ShortOf(turn, request.Player);
        return record;
    }

    public static GuildMembershipRequestVO RequestOf(Turn turn, Fellowship fellowship, MembershipRequest request) =>
        request.InvitedBy == 0 ? ApplicationOf(turn, fellowship, request) : InvitationOf(turn, fellowship, request);

    public static GuildExtendedInfoVO InfoOf(Turn turn, Fellowship fellowship) => new()
    {
        id = fellowship.Id,
        name = fellowship.Name,
        banner = fellowship.Banner,
        leaderName = turn.Players.Find(fellowship.Members.FirstOrDefault(each => each.Value == Fellowship.Archmage).Key)?.Name
            ?? "",
    };

    /// <summary>Ranks all fellowships by the total score of their members, best first.</summary>
    public static List<(int Fellowship, int Rank, int Points)> Standings(Turn turn) =>
    [
        .. turn.Players.Ranked().Where(player => player.Fellowship != 0).GroupBy(player => player.Fellowship)
            .Select(members => (Fellowship: members.Key, Points: members.Sum(player => player.Score)))
            .OrderByDescending(each => each.Points).ThenBy(each => each.Fellowship)
            .Select((each, place) => (each.Fellowship, place + 1, each.Points)),
    ];

    private static GuildMembershipVO MemberOf(Turn turn, Player player, int role, Fellowship fellowship) => new()
    {
        role_id = role,
        rank = turn.Players.RankOf(player),
        score = player.Score,
        joined_at = (int)fellowship.Joined.GetValueOrDefault(player.Id, fellowship.Founded),
        hasAncientWonder = player.HasWonder,
        player = PlayerRecords.Fill(new GuildMemberVO
        {
            online = IsOnline(turn, player),
            nhCoolDown = Helping.CooldownOf(turn, turn.PlayerId, player.Id),
            nhBackCountDown = Helping.ReturnTimeOf(turn, turn.PlayerId, player.Id),
        }, player),
    };

    private static bool IsOnline(Turn turn, Player player) => Locals.IsLocal(player.Id)
        ? (player.Id * 7 + turn.Now / Hour) % 4 == 0
        : player.Id == turn.PlayerId || turn.Realm.IsOnline(player.Id);

    private static BasePlayerVO? ShortOf(Turn turn, int id) =>
        turn.Players.Find(id) is { } player ? PlayerRecords.Short(player) : null;

    private static T Fill<T>(T record, Turn turn, Fellowship fellowship, MembershipRequest request, int player)
        where T : GuildMembershipRequestVO
    {
        record.id = request.Id;
        record.created_at = (int)request.Made;
        record.player = ShortOf(turn, player);
        record.guild_info = InfoOf(turn, fellowship);
        return record;
    }
}
