using Tessary.World.Content;
using Tessary.World.Features;

namespace Tessary.World.Tests.Features;

/// <summary>People and the world's own players in one fellowship.</summary>
public sealed class FellowshipTests() : WorldTest(StartingWorld.Advanced)
{
    [Fact]
    public async Task An_applicant_is_taken_in_hears_of_each_change_and_of_the_end()
    {
        var (archmage, fellow) = (await ArrivedAsync(), await ArrivedAsync("elves"));
        var own = (await archmage.AskAsync(Found("The Test Pilots"))).ResponseData;
        using var heard = await WireSocket.ConnectAsync(archmage);
        using var news = await WireSocket.ConnectAsync(fellow);

        var application = (await fellow.AskAsync(new RequestGuildServiceSendApplication(own.id))).ResponseData;
        Assert.False(application.isAccepted);
        Assert.Equal(
            fellow.Guest.playerId,
            archmage.Decode(await heard.ReceiveBatchAsync()).One<ResponseGuildServiceRefreshGuild>().ResponseData.applications[0]
                .player.player_id);

        await archmage.DoAsync(new RequestGuildServiceAcceptApplication(application.id));
        Assert.Equal(
            own.id, fellow.Decode(await news.ReceiveBatchAsync()).One<ResponseGuildServiceGuild_application_accepted>()
                .ResponseData.id);

        await archmage.DoAsync(new RequestGuildServiceChangeMemberRole(fellow.Guest.playerId, Fellowship.Archmage));
        var changed = fellow.Decode(await news.ReceiveBatchAsync()).One<ResponseGuildServiceRefreshGuild>().ResponseData;
        Assert.Equal(
            [(fellow.Guest.playerId, Fellowship.Archmage), (archmage.Guest.playerId, Fellowship.Mage)],
            changed.members.Select(member => (member.player.player_id, member.role_id)));

        RefusalIn(await archmage.SendAsync(new RequestGuildServiceDisbandGuild()));
        RefusalIn(await fellow.SendAsync(new RequestGuildServiceLeaveGuild()));
        await fellow.DoAsync(new RequestGuildServiceDisbandGuild());
        Assert.True(archmage.Decode(await heard.ReceiveBatchAsync()) is { Count: > 0 });
        Assert.Null((await archmage.StartupAsync()).guild);
        RefusalIn(await archmage.SendAsync(new RequestGuildServiceGetGuild(own.id)));
    }

    [Fact]
    public async Task The_badge_for_a_request_goes_when_the_request_is_withdrawn()
    {
        var (archmage, guest) = (await ArrivedAsync(), await ArrivedAsync());
        var own = (await archmage.AskAsync(Found("The Undecided"))).ResponseData;

        var application = (await guest.AskAsync(new RequestGuildServiceSendApplication(own.id))).ResponseData;
        Assert.True(await IsMarkedAsync(archmage));
        await guest.DoAsync(new RequestGuildServiceWithdrawApplication(application.id));
        Assert.False(await IsMarkedAsync(archmage));

        var invitation = (await archmage.AskAsync(new RequestGuildServiceInvitePlayer(guest.Guest.playerId))).ResponseData;
        Assert.True(await IsMarkedAsync(guest));
        await archmage.DoAsync(new RequestGuildServiceDisinvitePlayer(invitation.id));
        Assert.False(await IsMarkedAsync(guest));

        static async Task<bool> IsMarkedAsync(WireClient player) => (await player.DoAsync(new RequestStartupServiceGetData()))
            .One<ResponseIndicatorsServiceGetIndicators>().ResponseData.Exists(badge => badge.id == Membership.Badge);
    }

    [Fact]
    public async Task A_player_who_is_invited_and_applies_is_a_member_whichever_comes_first()
    {
        var (archmage, invited, applicant) = (await ArrivedAsync(), await ArrivedAsync(), await ArrivedAsync());
        var own = (await archmage.AskAsync(Found("The Agreed"))).ResponseData;

        await archmage.DoAsync(new RequestGuildServiceInvitePlayer(invited.Guest.playerId));
        RefusalIn(await archmage.SendAsync(new RequestGuildServiceInvitePlayer(invited.Guest.playerId)));
        Assert.True((await invited.AskAsync(new RequestGuildServiceSendApplication(own.id))).ResponseData.isAccepted);

        await applicant.DoAsync(new RequestGuildServiceSendApplication(own.id));
        RefusalIn(await applicant.SendAsync(new RequestGuildServiceSendApplication(own.id)));
        var answer = await archmage.DoAsync(new RequestGuildServiceInvitePlayer(applicant.Guest.playerId));

        // The fellowship's data must come last, because the client lists the request as unanswered until it gets them.
        var fellowship = Assert.IsType<ResponseGuildServiceRefreshGuild>(
            answer.Last(each => each is ResponseGuildServiceInvitePlayer or ResponseGuildServiceRefreshGuild)).ResponseData;
        Assert.Equal((3, 0, 0), (fellowship.members.Count, fellowship.applications.Count, fellowship.invitations.Count));
    }

    [Fact]
    public async Task Whoever_lacks_the_right_changes_nothing()
    {
        var (archmage, fellow, outsider) = (await ArrivedAsync(), await ArrivedAsync(), await ArrivedAsync());
        var own = (await archmage.AskAsync(Found("Main Hall", "open"))).ResponseData;
        Assert.True((await fellow.AskAsync(new RequestGuildServiceSendApplication(own.id))).ResponseData.isAccepted);
        var before = await LookAsync();
        var taken = (await outsider.AskAsync(new RequestGuildServiceGetGuildSuggestions(1))).ResponseData[0].guild_info.name;

        foreach (var (player, request) in new (WireClient, ServerRequest)[]
        {
            (fellow, new RequestGuildServiceKickMember(archmage.Guest.playerId)),
            (fellow, new RequestGuildServiceChangeMemberRole(fellow.Guest.playerId, 2)),
            (fellow, new RequestGuildServiceInvitePlayer(outsider.Guest.playerId)),
            (fellow, Edit("Mine now", "open")),
            (fellow, Found("Another one")),
            (outsider, new RequestGuildServiceKickMember(fellow.Guest.playerId)),
            (outsider, new RequestGuildServiceAcceptInvitation(1)),
            (outsider, new RequestGuildServiceLeaveGuild()),
            (outsider, Found("main hall")),
            (outsider, Found(taken)),
            (outsider, Found(German.Of(taken)!)),
            (outsider, Found("    ")),
            (archmage, new RequestGuildServiceKickMember(archmage.Guest.playerId)),
            (archmage, new RequestGuildServiceChangeMemberRole(fellow.Guest.playerId, 4)),
            (archmage, Edit("Main Hall", "ajar")),
        })
            RefusalIn(await player.SendAsync(request));

        Assert.Equal(before, await LookAsync());

        async Task<string> LookAsync()
        {
            var seen = (await outsider.AskAsync(new RequestGuildServiceGetGuild(own.id))).ResponseData;
            return $"{seen.name} {string.Join(' ', seen.members.Select(member => (member.player.player_id, member.role_id)))}";
        }
    }

    [Fact]
    public async Task Two_who_race_for_the_last_seat_do_not_both_get_it()
    {
        var (first, second) = (await ArrivedAsync(), await ArrivedAsync());
        var chosen = (await first.AskAsync(new RequestGuildServiceGetGuildSuggestions(50))).ResponseData
            .First(each => each.member_acquisition_type == "open").guild_info.id;
        World.Visit(first.Guest.playerId, turn =>
        {
            var fellowship = turn.Players.FindFellowship(chosen)!;
            foreach (var player in turn.Players.Ranked().Where(each => Locals.IsLocal(each.Id) && each.Fellowship != chosen)
                .Take(Fellowship.MaxMembers - 1 - fellowship.Members.Count))
                turn.Players.Join(turn.Players.Find(player.Id)!, chosen);
        });

        var replies = await Task.WhenAll(
            first.SendAsync(new RequestGuildServiceSendApplication(chosen)),
            second.SendAsync(new RequestGuildServiceSendApplication(chosen)));

        Assert.Single(replies, reply => reply.OfType<ResponseExceptionServiceException>().Any());
        Assert.Equal(25, (await first.AskAsync(new RequestGuildServiceGetGuild(chosen))).ResponseData.members.Count);
    }

    [Fact]
    public async Task Neighbours_answer_apply_invite_and_promote()
    {
        var player = await ArrivedAsync();
        await player.StartupAsync();
        Pass(120);
        await player.StartupAsync();
        var invitation = Assert.IsType<GuildInvitationVO>(
            Assert.Single((await player.AskAsync(new RequestGuildServiceGetMembershipRequests())).ResponseData));

        var joined = (await player.AskAsync(new RequestGuildServiceAcceptInvitation(invitation.id))).ResponseData;
        Assert.Equal(invitation.guild_info.id, joined.id);
        Pass(8 * 86_400);
        var guild = (await player.StartupAsync()).guild;
        Assert.Equal(
            Fellowship.Archmage, guild.members.Single(member => member.player.player_id == player.Guest.playerId).role_id);
        Assert.Single(guild.members, member => member.role_id == Fellowship.Archmage);

        var free = (await player.AskAsync(new RequestGuildServiceGetPlayersSuggestions(5))).ResponseData[0].player.player_id;
        await player.DoAsync(new RequestGuildServiceInvitePlayer(free));
        Pass(120);
        Assert.Contains((await player.StartupAsync()).guild.members, member => member.player.player_id == free);
    }

    [Fact]
    public async Task Invitations_that_nobody_answers_do_not_pile_up()
    {
        var player = await ArrivedAsync();
        for (var day = 0; day < 8; day++)
        {
            Pass(86_400);
            await player.StartupAsync();
        }

        Assert.Equal(5, (await player.AskAsync(new RequestGuildServiceGetMembershipRequests())).ResponseData.Count);
    }

    /// <summary>After eight days the neighbours have made the player their Archmage.</summary>
    [Fact]
    public async Task Who_hands_a_title_to_a_neighbour_may_leave()
    {
        var player = await ArrivedAsync();
        World.Visit(player.Guest.playerId, turn => Membership.Enter(turn, turn.Player, turn.Players.FindFellowship(7)!));
        Pass(8 * 86_400);
        var other = (await player.StartupAsync()).guild.members.First(member => member.player.player_id != player.Guest.playerId);

        await player.DoAsync(new RequestGuildServiceChangeMemberRole(other.player.player_id, Fellowship.Archmage));
        Pass(8 * 86_400);

        var guild = (await player.StartupAsync()).guild;
        Assert.Equal(
            other.player.player_id, Assert.Single(guild.members, member => member.role_id == Fellowship.Archmage)
                .player.player_id);
        await player.DoAsync(new RequestGuildServiceLeaveGuild());
        Assert.Null((await player.StartupAsync()).guild);
    }

    /// <summary>
    /// The neighbours make a member Archmage after a week. Here, this happens during the request that takes the member out of the
    /// fellowship. Afterwards, a neighbour leads the fellowship again, even if a real player there has more points.
    /// </summary>
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public async Task A_member_who_goes_after_a_week_leaves_an_archmage_behind(bool isExpelled)
    {
        const int Home = 33;
        var (mage, fellow) = (await ArrivedAsync(), await ArrivedAsync());
        Enter(fellow, Fellowship.Fellow);
        Pass(5 * 86_400);
        if (isExpelled)
            Enter(mage, Fellowship.Mage);
        Pass(3 * 86_400);

        if (isExpelled)
            await mage.DoAsync(new RequestGuildServiceKickMember(fellow.Guest.playerId));
        else
            await fellow.DoAsync(new RequestGuildServiceLeaveGuild());

        Assert.Null((await fellow.StartupAsync()).guild);
        var archmage = Assert.Single(
            (await mage.AskAsync(new RequestGuildServiceGetGuild(Home))).ResponseData.members,
            member => member.role_id == Fellowship.Archmage);
        Assert.True(Locals.IsLocal(archmage.player.player_id));

        void Enter(WireClient player, int role) => World.Visit(
            player.Guest.playerId, turn => Membership.Enter(turn, turn.Player, turn.Players.FindFellowship(Home)!, role));
    }

    [Fact]
    public async Task Neighbours_answer_applications_though_a_person_among_them_is_silent_and_some_say_no()
    {
        var (silent, applicant) = (await ArrivedAsync(), await ArrivedAsync());
        var (friendly, choosy) = (0, 0);
        World.Visit(silent.Guest.playerId, turn =>
        {
            (friendly, choosy) = (Find(isChoosy: false), Find(isChoosy: true));
            Membership.Enter(turn, turn.Player, turn.Players.FindFellowship(friendly)!, Fellowship.Mage);

            int Find(bool isChoosy) => turn.Players.Fellowships.First(
                each => each.Admission == "application_only" && Membership.HasRoom(each) && Applicants.IsChoosy(each) == isChoosy)
                    .Id;
        });

        await applicant.DoAsync(new RequestGuildServiceSendApplication(choosy));
        Pass(120);
        await applicant.StartupAsync();
        Assert.DoesNotContain(
            (await applicant.AskAsync(new RequestGuildServiceGetMembershipRequests())).ResponseData,
            each => each.guild_info.id == choosy);
        Assert.Contains(
            (await applicant.AskAsync(new RequestMessageServiceFetchMessages("combined", 0, 1))).ResponseData.messages,
            letter => letter.subject == "Your application");

        await applicant.DoAsync(new RequestGuildServiceSendApplication(friendly));
        Pass(120);
        Assert.Null((await applicant.StartupAsync()).guild);
        Pass(86_400);
        Assert.Equal(friendly, (await applicant.StartupAsync()).guild.id);
    }

    [Fact]
    public async Task Experience_buys_a_perk_once_though_two_ask_and_comes_back_with_a_reset()
    {
        var (archmage, mage) = (await ArrivedAsync(), await ArrivedAsync());
        var own = (await archmage.AskAsync(Found("The Quick Studies", "open"))).ResponseData;
        await mage.DoAsync(new RequestGuildServiceSendApplication(own.id));
        var upgrade = new RequestGuildProgressionServiceUpgradePerk(Perk.Knowledge.Id, 1);
        RefusalIn(await archmage.SendAsync(upgrade));
        RefusalIn(await mage.SendAsync(new RequestGuildProgressionServiceUpgradePerk(Perk.Knowledge.Id, 1)));
        await archmage.DoAsync(new RequestGuildServiceChangeMemberRole(mage.Guest.playerId, Fellowship.Mage));
        World.Visit(archmage.Guest.playerId, turn => turn.Players.FindFellowship(own.id)!.Experience = 100);

        var replies = await Task.WhenAll(
            archmage.SendAsync(new RequestGuildProgressionServiceUpgradePerk(Perk.Knowledge.Id, 1)),
            mage.SendAsync(new RequestGuildProgressionServiceUpgradePerk(Perk.Knowledge.Id, 1)));

        Assert.Single(replies, reply => reply.OfType<ResponseExceptionServiceException>().Any());
        Assert.Single(
            replies, reply => reply.OfType<ResponseGuildProgressionServiceGetOverview>()
                .Any(told => told.ResponseData.perks[0].level == 1));
        var progress = (await mage.DoAsync(new RequestGuildProgressionServiceGetOverview()))
            .One<ResponseGuildProgressionServiceGetOverview>().ResponseData;
        Assert.Equal((60, 2, 1), (progress.guildXP, progress.guildLevel, progress.perks[0].level));
        RefusalIn(await mage.SendAsync(new RequestGuildProgressionServiceResetPerks()));
        progress = (await archmage.DoAsync(new RequestGuildProgressionServiceResetPerks()))
            .One<ResponseGuildProgressionServiceGetOverview>().ResponseData;
        Assert.Equal((100, 1, 0), (progress.guildXP, progress.guildLevel, progress.perks[0].level));
    }

    [Fact]
    public async Task Ranks_are_unique_and_say_which_ranking_they_belong_to()
    {
        var player = await ArrivedAsync();
        foreach (var type in (string[])["player", "guild"])
        {
            var list = (await player.AskAsync(new RequestRankingServiceGetRankingRange(type, 1, 50))).ResponseData;
            Assert.Equal((type, 50), (list.category, list.rankings.Count));
            Assert.Equal(Enumerable.Range(1, 50), list.rankings.Select(entry => entry.rank));
        }

        var own = (await player.AskAsync(new RequestRankingServiceGetRankingByType("player"))).ResponseData;
        var around = (await player.AskAsync(
            new RequestRankingServiceGetRankingRange("player", own.currentRank.rank, own.currentRank.rank))).ResponseData;
        Assert.Equal(player.Guest.playerId, Assert.IsType<PlayerRankingVO>(Assert.Single(around.rankings)).player.player_id);
        Assert.Null((await player.AskAsync(new RequestRankingServiceGetRankingByType("guild"))).ResponseData.currentRank);
        Assert.Equal(
            own.currentRank.points,
            (await player.AskAsync(new RequestRankingServiceGetRankingOverview(player.Guest.playerId)))
                .ResponseData.Sum(part => part.score));
    }

    private static RequestGuildServiceCreateGuild Found(string name, string admission = "application_only") =>
        new(name, "", "guildbanner01", 0xB50000, "guildicon01", 0xFFFFFF, true, false, admission);

    private static RequestGuildServiceEditGuild Edit(string name, string admission) =>
        new(name, "", "guildbanner01", 0xB50000, "guildicon01", 0xFFFFFF, true, false, admission);

    private async Task<WireClient> ArrivedAsync(string race = "humans")
    {
        var player = await NewPlayerAsync(race);
        await player.StartupAsync();
        return player;
    }
}
