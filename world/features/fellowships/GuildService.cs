namespace Tessary.World.Features;

internal static class GuildService
{
    private const int MaxSuggestions = 50;

    public static GuildVO GetGuild(Turn turn, RequestGuildServiceGetGuild request) =>
        FellowshipRecords.Of(turn, Find(turn, request.guildId));

    public static GuildVO CreateGuild(Turn turn, RequestGuildServiceCreateGuild request)
    {
        Membership.RequireNone(turn);
        var id = ++turn.Shared<FellowshipBook>().LastFellowship;
        var founded = turn.Shared<Fellowship>(id);
        new FellowshipProfile(
            request.name, request.description, request.shapeId, request.shapeColor, request.symbolId, request.symbolColor,
            request.invitationAllowed, request.memberAcquisitionType).ApplyTo(turn, founded);
        founded.Id = id;
        founded.Founded = turn.Now;
        Membership.Enter(turn, turn.Player, founded, Fellowship.Archmage);
        return FellowshipRecords.Of(turn, founded);
    }

    public static GuildVO EditGuild(Turn turn, RequestGuildServiceEditGuild request)
    {
        var own = Membership.Own(turn, Fellowship.Mage);
        new FellowshipProfile(
            request.name, request.description, request.shapeId, request.shapeColor, request.symbolId, request.symbolColor,
            request.invitationAllowed, request.memberAcquisitionType).ApplyTo(turn, own);
        Membership.TellMembers(turn, own);
        return FellowshipRecords.Of(turn, own);
    }

    public static bool DisbandGuild(Turn turn, RequestGuildServiceDisbandGuild _)
    {
        var own = Membership.Own(turn, Fellowship.Archmage);
        foreach (var id in own.Members.Keys.ToList())
        {
            if (turn.Players.Find(id) is { } member)
                PutOut(turn, member, own, isDisbanded: true);
        }

        own.Requests.Clear();
        own.Id = 0;
        return true;
    }

    public static bool LeaveGuild(Turn turn, RequestGuildServiceLeaveGuild _)
    {
        var own = Membership.Own(turn);
        if (own.Members[turn.PlayerId] == Fellowship.Archmage)
            throw new RefusalException("Not yet", "Appoint a new Archmage before you leave.");
        Membership.Leave(turn, turn.Player, own);
        return true;
    }

    public static bool KickMember(Turn turn, RequestGuildServiceKickMember request)
    {
        var own = Membership.Own(turn, Fellowship.Mage);
        var member = FindMember(turn, own, request.kickedPlayerId);
        if (member.Id == turn.PlayerId || own.Members[member.Id] == Fellowship.Archmage)
            throw new RefusalException("Not allowed", "This member cannot be expelled.");
        Membership.TellMembers(turn, own);
        PutOut(turn, member, own);
        return true;
    }

    public static bool ChangeMemberRole(Turn turn, RequestGuildServiceChangeMemberRole request)
    {
        var own = Membership.Own(turn, Fellowship.Mage);
        var member = FindMember(turn, own, request.changedPlayerId);
        var isArchmage = own.Members[turn.PlayerId] == Fellowship.Archmage;
        if (request.role is < Fellowship.Fellow or > Fellowship.Archmage || own.Members[member.Id] == Fellowship.Archmage
            || (request.role == Fellowship.Archmage && !isArchmage))
            throw new RefusalException("Not allowed", "Your title in the fellowship does not allow this.");
        if (request.role == Fellowship.Archmage)
        {
            own.Members[turn.PlayerId] = Fellowship.Mage;
            own.Decided.Add(turn.PlayerId);
        }

        own.Members[member.Id] = request.role;
        own.Decided.Add(member.Id);
        Membership.TellMembers(turn, own);
        return true;
    }

    public static GuildApplicationVO SendApplication(Turn turn, RequestGuildServiceSendApplication request)
    {
        Membership.RequireNone(turn);
        var chosen = Find(turn, request.guildId);
        Membership.RequireRoom(chosen);
        if (chosen.Admission == "closed")
            throw new RefusalException("Closed", "This fellowship takes no new members.");

        // An application to a fellowship that has invited the player accepts the invitation.
        if (chosen.Admission != "open" && !chosen.Requests.Exists(each => each.Player == turn.PlayerId && each.InvitedBy != 0))
            return FellowshipRecords.ApplicationOf(turn, chosen, Membership.Ask(turn, chosen, turn.PlayerId));

        Membership.Enter(turn, turn.Player, chosen);
        return new GuildApplicationVO
        {
            player = PlayerRecords.Short(turn.Player),
            guild_info = FellowshipRecords.InfoOf(turn, chosen),
            created_at = (int)turn.Now,
            isAccepted = true,
        };
    }

    public static bool WithdrawApplication(Turn turn, RequestGuildServiceWithdrawApplication request)
    {
        var (fellowship, application) = Membership.FindOwn(turn, request.applicationId, isInvitation: false);
        Membership.Drop(turn, fellowship, application);
        return true;
    }

    public static GuildVO AcceptApplication(Turn turn, RequestGuildServiceAcceptApplication request)
    {
        var own = Membership.Own(turn, Fellowship.Ambassador);
        var application = Membership.Find(own, request.applicationId, isInvitation: false);
        Membership.RequireRoom(own);
        Applicants.TakeIn(turn, own, application);
        if (!Locals.IsLocal(application.Player) && own.Members.ContainsKey(application.Player))
        {
            var joined = turn.For(application.Player);
            joined.Responses.Add(
                new ResponseGuildServiceGuild_application_accepted { ResponseData = FellowshipRecords.Of(joined, own) });
        }

        return FellowshipRecords.Of(turn, own);
    }

    public static bool RejectApplication(Turn turn, RequestGuildServiceRejectApplication request)
    {
        var own = Membership.Own(turn, Fellowship.Ambassador);
        Membership.Drop(turn, own, Membership.Find(own, request.applicationId, isInvitation: false));
        return true;
    }

    public static GuildInvitationVO InvitePlayer(Turn turn, RequestGuildServiceInvitePlayer request)
    {
        var own = Membership.Own(turn, Fellowship.Ambassador);
        Membership.RequireRoom(own);
        if (!own.TakesInvitations)
            throw new RefusalException("No invitations", "Your fellowship does not invite anybody at the moment.");
        if (turn.Players.Find(request.playerId) is not { Fellowship: 0 } invited)
            throw new RefusalException("Already a member", "This player belongs to a fellowship.");

        // An invitation to a player who has applied accepts the application.
        if (own.Requests.Find(each => each.Player == invited.Id && each.InvitedBy == 0) is { } application)
        {
            AcceptApplication(turn, new RequestGuildServiceAcceptApplication(application.Id));
            return FellowshipRecords.InvitationOf(turn, own, application);
        }

        return FellowshipRecords.InvitationOf(turn, own, Membership.Ask(turn, own, invited.Id, invitedBy: turn.PlayerId));
    }

    public static bool DisinvitePlayer(Turn turn, RequestGuildServiceDisinvitePlayer request)
    {
        var own = Membership.Own(turn, Fellowship.Ambassador);
        Membership.Drop(turn, own, Membership.Find(own, request.invitationId, isInvitation: true));
        return true;
    }

    public static GuildVO AcceptInvitation(Turn turn, RequestGuildServiceAcceptInvitation request)
    {
        Membership.RequireNone(turn);
        var (fellowship, _) = Membership.FindOwn(turn, request.invitationId, isInvitation: true);
        Membership.RequireRoom(fellowship);
        Membership.Enter(turn, turn.Player, fellowship);
        return FellowshipRecords.Of(turn, fellowship);
    }

    public static bool DeclineInvitation(Turn turn, RequestGuildServiceDeclineInvitation request)
    {
        var (fellowship, invitation) = Membership.FindOwn(turn, request.invitationId, isInvitation: true);
        Membership.Drop(turn, fellowship, invitation);
        return true;
    }

    public static List<GuildMembershipRequestVO> GetMembershipRequests(Turn turn, RequestGuildServiceGetMembershipRequests _) =>
    [
        .. from fellowship in turn.Players.ChangedFellowships
           from request in fellowship.Requests
           where request.Player == turn.PlayerId
           orderby request.Made descending
           select FellowshipRecords.RequestOf(turn, fellowship, request),
    ];

    public static List<PlayerRankingVO> GetPlayersSuggestions(Turn turn, RequestGuildServiceGetPlayersSuggestions request)
    {
        var invited = Membership.Own(turn, Fellowship.Ambassador).Requests.ConvertAll(each => each.Player);
        var free = turn.Players.Ranked().Index().Where(each => each.Item.Fellowship == 0 && !invited.Contains(each.Item.Id))
            .ToArray();
        turn.Chance.Shuffle(free);
        return
        [
            .. free.Take(Math.Clamp(request.amount, 0, MaxSuggestions)).Select(each => new PlayerRankingVO
            {
                rank = each.Index + 1,
                points = each.Item.Score,
                player = PlayerRecords.Short(each.Item),
            }),
        ];
    }

    public static List<GuildRankingVO> GetGuildSuggestions(Turn turn, RequestGuildServiceGetGuildSuggestions request)
    {
        var standings = FellowshipRecords.Standings(turn).ToDictionary(each => each.Fellowship);
        var open = turn.Players.Fellowships
            .Where(each => each.Admission != "closed" && Membership.HasRoom(each) && standings.ContainsKey(each.Id)).ToArray();
        turn.Chance.Shuffle(open);
        return
        [
            .. open.Take(Math.Clamp(request.amount, 0, MaxSuggestions)).Select(each => new GuildRankingVO
            {
                rank = standings[each.Id].Rank,
                points = standings[each.Id].Points,
                guild_info = FellowshipRecords.InfoOf(turn, each),
                member_count = each.Members.Count,
                member_acquisition_type = each.Admission,
            }),
        ];
    }

    private static Fellowship Find(Turn turn, int id) => turn.Players.FindFellowship(id)
        ?? throw new RefusalException("Fellowship not found", "This fellowship does not exist any more.");

    private static Player FindMember(Turn turn, Fellowship own, int id) =>
        own.Members.ContainsKey(id) && turn.Players.Find(id) is { } member
            ? member
            : throw new RefusalException("Not a fellow", "This player is not in your fellowship any more.");

    private static void PutOut(Turn turn, Player member, Fellowship fellowship, bool isDisbanded = false)
    {
        if (member.Id != turn.PlayerId && !Locals.IsLocal(member.Id))
            turn.For(member.Id).Did(new Expelled());
        Membership.Leave(turn, member, fellowship, isDisbanded);
        if (member.Id != turn.PlayerId && !Locals.IsLocal(member.Id))
            turn.For(member.Id).Responses.Add(new ResponseGuildServiceDisbandGuild { ResponseData = true });
    }
}
