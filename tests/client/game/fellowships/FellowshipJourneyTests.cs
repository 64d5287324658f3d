/*
 * Follows a player through founding, finding, joining and running a fellowship, and through help
 * between neighbours. Each test makes its own mayor and works on three levels: clicks and keys
 * through the player, commands and data providers of the client, and visits that read or change
 * the world directly. Changes made in a visit reach the client by a restart, a later request or a
 * reply, so the tests wait for their effect on the client. Found is the shared way to a fellowship
 * of one's own, and many tests end by checking that the client noted no problems.
 */
using Tessary.Api.Records;
using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Game.City.Cameras;
using Tessary.Client.Game.City.Views;
using Tessary.Client.Game.Events.Calendar;
using Tessary.Client.Game.Fellowships;
using Tessary.Client.Game.Fellowships.Members;
using Tessary.Client.Game.Fellowships.Perks;
using Tessary.Client.Game.Fellowships.Requests;
using Tessary.Client.Game.Resources;
using Tessary.Client.Game.Social.Chat;
using Tessary.Client.Game.Social.Contexts;
using Tessary.Client.Game.Social.Mail;
using Tessary.Client.Game.Social.Players;
using Tessary.Client.Game.Social.Rankings;
using Tessary.World;
using Tessary.World.Features;
using Tessary.World.Game;

namespace Tessary.Client.Tests.Game;

/// <summary>A player among the fellowships of a real world.</summary>
public sealed class FellowshipJourneyTests
{
    /// <summary>
    /// Must match the text on the screen exactly, as the tests wait until the player reads it.
    /// </summary>
    private const string GoneMessage = "This fellowship does not exist any more.";

    /// <summary>
    /// Stands for a fellowship that the client still knows by id and name but the world does not
    /// have. The tests need this id to stay unused.
    /// </summary>
    private static readonly GuildInfo Gone = new(new GuildExtendedInfoVO { id = 987654, name = "Gone" });

    [Fact]
    public void A_player_founds_a_fellowship_keeps_the_form_after_a_refusal_and_finds_it_again()
    {
        using var mayor = new Mayor(StartingWorld.Advanced);
        var (player, own) = (mayor.Player, mayor.Get<IOwnGuildDataProvider>());
        player.Click("noGuildImage");
        player.See(DialogConstants.NoGuildWindow);
        player.Photograph("teaser");
        // A tenth of a second longer than the delay for queued dialogs, so that the delay has
        // passed when the rating popup is queued.
        mayor.Client.Host.RunFor(DialogHelper.OPEN_QUEUED_DIALOG_DELAY + 0.1);
        mayor.Get<OpenDialogAsQueuedCommand>().Execute(DialogConstants.RatingPopup);
        player.Click("foundButton");
        player.See(DialogConstants.GuildEditWindow);
        // The queued popup must not appear beside the form. The queue is then emptied, so that it
        // cannot come up later and disturb the steps below.
        Assert.Single(mayor.Get<IDialogModelDataProvider>().GetOpenDialogs());
        mayor.Get<CleanDialogQueueCommand>().Execute();
        var taken = mayor.Get<IForeignGuildsModel>();
        mayor.Get<GetSuggestedGuildsCommand>().Execute();
        player.Until(() => taken.HasSuggestedGuilds);

        // The name of an existing fellowship is sure to be taken, which brings about the refusal.
        player.Type("input", taken.SuggestedGuilds[0].GuildInfo.Name);
        player.Click("saveButton");
        player.Until(() => player.Reads("Another fellowship already goes by this name."));
        // Dismisses the message. The form must still be there, so that the second name can be
        // typed without opening it again.
        player.Click("buttonComponent");
        player.See(DialogConstants.GuildEditWindow);
        player.Type("input", "The Night Shift");
        player.Click("saveButton");
        player.Until(() => own.IsInGuild);
        mayor.AwaitNoWindow();

        player.Photograph("city");
        player.Click("ownBanner");
        player.See(DialogConstants.OwnGuildWindow);
        player.Until(() => player.Reads("Archmage"));
        player.Photograph("members");
        // Whoever founds a fellowship holds its highest role here, without any further step.
        Assert.Equal(GuildRole.ArchMage, own.GetOwnRole());
        mayor.Client.Restart();
        player.Reach(GameStateId.City);
        // Asks for the provider again, because the one in own was fetched before the restart.
        Assert.Equal("The Night Shift", mayor.Get<IOwnGuildDataProvider>().GetUsersGuild()?.Name);
    }

    [Fact]
    public void A_form_that_is_saved_closes_though_something_else_is_refused_meanwhile()
    {
        using var mayor = new Mayor(StartingWorld.Advanced);
        mayor.CloseGreetings();
        mayor.Get<OpenDialogCommand>().Execute(DialogConstants.GuildEditWindow);
        mayor.Player.See(DialogConstants.GuildEditWindow);
        mayor.Player.Type("input", "The Night Shift");
        // Holds back the reply to the founding. One reply kept means that the world has answered
        // while the form is still waiting.
        var saving = mayor.Faults.Hold("GuildService.createGuild");
        mayor.Player.Click("saveButton");
        mayor.Player.Until(() => mayor.Faults.RepliesKept == 1);

        // A second, unrelated call fails in the meantime. Its message must not make the form
        // forget that it is waiting, which shows when the held reply is released.
        mayor.Get<LoadGuildCommand>().Execute(Gone);
        mayor.Player.Until(() => mayor.Player.Reads(GoneMessage));
        mayor.Get<CloseCurrentDialogCommand>().Execute();
        saving.Release();

        mayor.Player.Until(() => !mayor.Get<IDialogModelDataProvider>().HasOpenDialog(DialogConstants.GuildEditWindow));
    }

    [Fact]
    public void The_rank_leads_to_the_rankings_from_there_to_a_fellowship_and_into_it()
    {
        using var mayor = new Mayor(StartingWorld.Advanced);
        var player = mayor.Player;
        player.Click("rank");
        player.See(DialogConstants.Ranking);
        player.Until(() => mayor.Get<IRankingDataProvider<PlayerRanking>>().GetRanking().Count >= 50);
        player.Photograph("ranking");

        mayor.Get<GetSuggestedGuildsCommand>().Execute();
        var guilds = mayor.Get<IForeignGuildsModel>();
        player.Until(() => guilds.HasSuggestedGuilds);
        // Looks through the suggestions for the first whose loaded details allow joining at once.
        // A suggestion not loaded yet gives null and is passed over, so this can be asked again
        // and again while replies come in.
        IGuild? Open() => guilds.SuggestedGuilds.Select(each => guilds.GetForeignGuild(each.GuildInfo.Id))
            .FirstOrDefault(guild => guild?.GuildAcquisition == GuildAcquisition.Join);
        // Suggestions alone do not say here how one gets in, so the details of up to twelve are
        // requested first.
        foreach (var guild in guilds.SuggestedGuilds.Take(12))
            mayor.Get<LoadGuildCommand>().Execute(guild.GuildInfo);
        player.Until(() => Open() is not null);
        mayor.Get<OpenGuildWindowCommand>().Execute(Open());
        player.See(DialogConstants.ForeignGuildWindow);
        player.Photograph("foreign");
        player.Click("applyButton");
        player.Until(() => mayor.Get<IOwnGuildDataProvider>().IsInGuild);
        // Membership must also bring the fellowship's chat room, which may arrive after the
        // membership itself.
        player.Until(() => mayor.Get<IChatModelDataProvider>().GetGuildChatRoom() is not null);
        player.See(DialogConstants.ConfirmationPopup);
        player.Press(Key.Enter);
        mayor.AwaitNoWindow();

        const string Search = "OtherPlayerService.searchPlayerByName";
        var names = new List<string>();
        // Collects each name that a search reports as found, in order, so that both searches can
        // be checked together.
        mayor.Get<PlayerSearchSuccessSignal>().Listen(names.Add);
        var fellow = mayor.Get<IOwnGuildDataProvider>().GetGuildMembers().First(member => member.Role == GuildRole.ArchMage)
            .Name!;
        mayor.Get<SearchPlayerByNameCommand>().Execute(fellow.ToUpperInvariant());
        mayor.Get<SearchPlayerByNameCommand>().Execute(fellow);
        // Read without any wait: a fellow member is found at once, in capitals as well, and the
        // signal carries the name as it was typed. The next line shows that the world was not
        // asked.
        Assert.Equal([fellow.ToUpperInvariant(), fellow], names);
        Assert.Equal(0, mayor.Faults.Seen(Search));

        // Joining the problems into one text makes a failure print them, where a bare count would
        // not.
        Assert.Equal("", string.Join('\n', mayor.Client.Problems));
    }

    [Fact]
    public void Who_joins_from_the_list_is_welcomed_before_anything_else_is_announced()
    {
        using var mayor = new Mayor(StartingWorld.Advanced);
        var player = mayor.Player;
        // Opens every fellowship to all, so that whichever comes first in the list takes the
        // player in at once.
        mayor.Client.World.Visit(mayor.Get<IOwnPlayerModelDataProvider>().Id, turn =>
        {
            foreach (var fellowship in turn.Players.Fellowships)
                fellowship.Admission = "open";
        });
        mayor.Get<OpenDialogCommand>().Execute(DialogConstants.ApplyToSuggestedGuildDialog);
        player.See(DialogConstants.ApplyToSuggestedGuildDialog);
        player.Until(() => mayor.Client.Stage.Scenes.FindAll<GuildRankingSlot>().Any());
        // Something else must be ready to be announced, or the order of the windows would not be
        // tested.
        player.Until(() => mayor.Get<ISeasonalEventsModelDataProvider>().GetSeasonalEvents().Count > 0);
        mayor.Client.Host.RunFor(1);
        mayor.Client.Host.Click(mayor.Client.Stage.Scenes.FindAll<GuildRankingSlot>().First().Node);
        player.Click("acquisitionButton");
        player.Until(() => player.Reads("You are now a member of"));
        mayor.Client.Host.RunFor(1);

        // The welcome has to stand alone. Only after it is accepted may the window of a seasonal
        // event follow.
        var window = Assert.Single(mayor.Get<IDialogModelDataProvider>().GetOpenDialogs());
        Assert.Same(DialogConstants.ConfirmationPopup, window.Dialog);
        player.Click("accept");
        player.Until(() => player.Window?.Dialog is Dialog<ISeasonalEvent>);
    }

    [Fact]
    public void A_player_found_by_name_is_marked_until_the_invitation_is_answered()
    {
        using var mayor = new Mayor(StartingWorld.Advanced);
        var (player, own) = (mayor.Player, mayor.Get<IOwnGuildDataProvider>());
        mayor.CloseGreetings();
        Found(mayor);
        mayor.Get<OpenDialogCommand>().Execute(DialogConstants.GuildWindowMemberInvite, own.GetUsersGuild()!);
        player.Until(own.HasSuggestedPlayers);
        var wanted = own.GetSuggestedPlayers()[0].Player;
        // Searching for the exact name cuts the list down to one slot, so that IsMarked can only
        // be looking at the wanted player.
        player.Type("input", wanted.Name!);
        player.Click("searchButton");
        player.Until(() => mayor.Client.Stage.Scenes.FindAll<InvitePlayerSlot>().Count() == 1);
        // Checks the icon in the whole hierarchy, so it also counts as unmarked when a parent is
        // switched off.
        bool IsMarked() => mayor.Client.Find<InvitePlayerSlot>().Node.Find("invitationIcon")!.IsActiveInHierarchy;
        Assert.False(IsMarked());

        mayor.Get<InvitePlayerToGuildCommand>().Execute(wanted);

        player.Until(IsMarked);
        // Gives the invited player a little over a minute to answer. Membership is awaited before
        // the mark is checked, because the mark goes with the answer.
        mayor.Wait(61);
        player.Until(() => own.GetGuildMember(wanted.Id) is not null);
        Assert.False(IsMarked());
    }

    [Fact]
    public void A_leader_rejects_one_applicant_takes_an_invitation_back_and_lets_the_other_applicant_in()
    {
        using var mayor = new Mayor(StartingWorld.Advanced);
        var player = mayor.Player;
        mayor.CloseGreetings();
        Found(mayor);
        player.Click("ownBanner");
        player.See(DialogConstants.OwnGuildWindow);
        player.ClickTab("Requests");
        Assert.Empty(Rows());

        // Two players apply a minute after the fellowship was founded.
        mayor.Wait(61);
        player.Until(() => Rows().Count == 2);
        // The rows are remembered by name, not as objects, because the list changes with every
        // answer and is searched again each time.
        var (rejected, accepted) = (NameOn(Rows()[0]), NameOn(Rows()[1]));
        player.Click("findButton");
        player.See(DialogConstants.GuildWindowMemberInvite);
        player.Until(() => mayor.Client.Stage.Scenes.FindAll<InvitePlayerSlot>().Any());
        var invited = NameOn(mayor.Client.Find<InvitePlayerSlot>());
        player.Click("inviteButton");
        // The button in the slot opens a menu for that player, and the invitation itself is sent
        // from there. The menu's button has the same name, so it is looked up inside the menu.
        player.Until(() => mayor.Client.Stage.Scenes.FindAll<PlayerContextMediator>().Any());
        mayor.Client.Host.RunFor(1);
        mayor.Client.Host.Click(mayor.Client.Find<PlayerContextMediator>().Node.Named("inviteButton")!);
        // Escape is needed twice, for the menu and for the window with the invitations, before the
        // fellowship's own window is on top again.
        player.Press(Key.Escape);
        player.Press(Key.Escape);
        player.See(DialogConstants.OwnGuildWindow);
        ExpectCandidates($"{rejected} applies", $"{accepted} applies", $"{invited} is invited");

        Click("declineButton", rejected);
        ExpectCandidates($"{accepted} applies", $"{invited} is invited");
        // The same button that turns down an applicant takes back an invitation when the row is
        // about an invited player.
        Click("declineButton", invited);
        ExpectCandidates($"{accepted} applies");
        Click("acceptButton", accepted);
        ExpectCandidates();

        player.ClickTab("Members");
        // Two rows are left: the founder and the accepted applicant. The rejected and the invited
        // player must not be among them.
        player.Until(() => mayor.Client.Stage.Scenes.FindAll<GuildMemberRankView>().Count() == 2);
        // Leaders have nothing to choose on their own row.
        Assert.Equal([accepted], mayor.Client.Stage.Scenes.FindAll<GuildMemberRankView>()
            .Where(row => row.Node.Require<Button>().IsInteractable).Select(NameOn));
        Assert.Equal("", string.Join('\n', mayor.Client.Problems));

        List<GuildRequestListSlot> Rows() => [.. mayor.Client.Stage.Scenes.FindAll<GuildRequestListSlot>()];

        string NameOn(Component row) => row.Node.Named("nameText")!.Require<Text>().Text;

        void Click(string button, string name) =>
            mayor.Client.Host.Click(Rows().Single(row => NameOn(row) == name).Node.Named(button)!);

        // Compares the expected list first with the rows on screen and then with the requests kept
        // in the world, so that a change made only in the client would show up. All lists are
        // sorted, because their order does not matter. Without arguments it expects both to be
        // empty. In the world, an InvitedBy of 0 marks an application and any other value an
        // invitation.
        void ExpectCandidates(params string[] expected)
        {
            player.Until(() => Rows().Count == expected.Length);
            Assert.Equal(expected.Order(), Rows().Select(Describe).Order());
            mayor.Client.World.Visit(mayor.Get<IOwnPlayerModelDataProvider>().Id, turn => Assert.Equal(
                expected.Order(),
                turn.Players.FindFellowship(turn.Player.Fellowship)!.Requests.Select(request =>
                    turn.Players.Find(request.Player)!.Name + (request.InvitedBy == 0 ? " applies" : " is invited")).Order()));
        }

        // An applicant counts only if the row shows the icon and also offers to accept. If that
        // button were hidden, the result would be the bare name and match nothing expected.
        string Describe(GuildRequestListSlot row) => NameOn(row)
            + (Has(row, "applicationIcon") && Has(row, "acceptButton") ? " applies" : "")
            + (Has(row, "invitationIcon") ? " is invited" : "");

        static bool Has(GuildRequestListSlot row, string part) => row.Node.Named(part)!.IsActiveInHierarchy;
    }

    [Fact]
    public void Who_accepts_an_invitation_is_welcomed()
    {
        using var mayor = new Mayor(StartingWorld.Advanced);
        mayor.CloseGreetings();
        mayor.Get<OpenDialogCommand>().Execute(DialogConstants.NoGuildWindow, DialogConstants.GuildPlayerRequests);
        // Ten minutes without a fellowship are enough for an invitation to arrive, and the window
        // is open on the page of requests meanwhile.
        mayor.Wait(600);
        mayor.Player.Until(() => mayor.Get<IOwnGuildDataProvider>().GetUserMembershipRequests().Count > 0);
        mayor.Get<AcceptInvitationCommand>().Execute(mayor.Get<IOwnGuildDataProvider>().GetUserMembershipRequests()[0].Id, null);
        mayor.Player.Until(() => mayor.Player.Reads("You are now a member of"));
        mayor.Client.Host.RunFor(1);
        // The welcome must be the window in front, a second after its text was first read.
        Assert.Same(DialogConstants.ConfirmationPopup, mayor.Player.Window?.Dialog);
    }

    [Fact]
    public void An_applicant_hears_that_it_was_sent_and_is_taken_in_while_looking_for_others()
    {
        using var mayor = new Mayor(StartingWorld.Advanced);
        var (player, own) = (mayor.Player, mayor.Get<IOwnGuildDataProvider>());
        var asked = 0;
        // Chooses a fellowship that takes applications only, is not choosy and has room, so that
        // nothing stands in the way of a yes. The id is carried out of the visit in asked, and
        // First throws if there is no such fellowship.
        mayor.Client.World.Visit(mayor.Get<IOwnPlayerModelDataProvider>().Id, turn => asked = turn.Players.Fellowships.First(
            each => each.Admission == "application_only" && !Applicants.IsChoosy(each) && Membership.HasRoom(each)).Id);
        // The application needs the full details, so they are loaded from the id alone and
        // awaited.
        mayor.Get<LoadGuildCommand>().Execute(new GuildInfo(new GuildExtendedInfoVO { id = asked }));
        player.Until(() => mayor.Get<IForeignGuildsModel>().GetForeignGuild(asked) is not null);
        mayor.CloseGreetings();
        mayor.Get<OpenDialogCommand>().Execute(DialogConstants.NoGuildWindow, DialogConstants.GuildPlayerRequests);
        player.See(DialogConstants.NoGuildWindow);
        mayor.Get<ApplyToGuildCommand>().Execute(mayor.Get<IForeignGuildsModel>().GetForeignGuild(asked)!, null);
        player.Until(() => player.Reads("Application sent"));
        player.Photograph("application");

        // The client already lists its own application when the message appears, before anybody
        // has answered it.
        Assert.Single(own.GetUserMembershipRequests());
        // The answer arrives while the window for finding a fellowship is still open. That window
        // must close by itself and leave the welcome as the only one.
        mayor.Wait(120);

        player.Until(() => own.IsInGuild);
        player.Until(() => !mayor.Get<IDialogModelDataProvider>().HasOpenDialog(DialogConstants.NoGuildWindow));
        player.Until(() => player.Reads("You are now a member of"));
        Assert.Single(mayor.Get<IDialogModelDataProvider>().GetOpenDialogs());
        Assert.Equal("", string.Join('\n', mayor.Client.Problems));
    }

    [Fact]
    public void The_window_of_a_fellowship_that_is_gone_closes_with_the_message()
    {
        using var mayor = new Mayor(StartingWorld.Advanced);
        mayor.CloseGreetings();
        mayor.Get<OpenGuildWindowCommand>().Execute(Gone);
        mayor.Player.Until(() => mayor.Player.Reads(GoneMessage));
        // The window must not be left open behind the message, where it would have no fellowship
        // to show.
        Assert.False(mayor.Get<IDialogModelDataProvider>().HasOpenDialog(DialogConstants.ForeignGuildWindow));
    }

    [Fact]
    public void A_fellowship_that_has_closed_meanwhile_says_so_and_offers_no_seat_any_more()
    {
        using var mayor = new Mayor(StartingWorld.Advanced);
        var player = mayor.Player;
        mayor.CloseGreetings();
        GuildInfo? chosen = null;
        // Takes what the client needs to know about the fellowship from the world's own records,
        // and carries it out of the visit.
        Visit(turn => chosen = new(FellowshipRecords.InfoOf(turn, Open(turn))));
        mayor.Get<OpenGuildWindowCommand>().Execute(chosen!);
        player.See(DialogConstants.ForeignGuildWindow);
        Assert.True(player.CanUse("applyButton"));
        // Open picks the same fellowship as before, as long as it is still the first that is open
        // and has room. The client is not told, so its button still looks usable.
        Visit(turn => Open(turn).Admission = "closed");

        player.Click("applyButton");
        player.Until(() => player.Reads("This fellowship takes no new members."));
        // The refusal must also reach the window: the button to join disappears, although the
        // window was loaded while joining was allowed.
        player.Until(() => !player.Shows("applyButton"));

        void Visit(Action<Turn> act) => mayor.Client.World.Visit(mayor.Get<IOwnPlayerModelDataProvider>().Id, act);
        static Fellowship Open(Turn turn) =>
            turn.Players.Fellowships.First(each => each.Admission == "open" && Membership.HasRoom(each));
    }

    [Fact]
    public void A_member_is_helped_from_the_list_once_a_day()
    {
        using var mayor = new Mayor(StartingWorld.Advanced);
        var (player, id) = (mayor.Player, mayor.Get<IOwnPlayerModelDataProvider>().Id);
        // Puts the player into an existing fellowship directly in the world. The restart lets the
        // client load it, and the provider is fetched only after that.
        mayor.Client.World.Visit(id, turn => Membership.Enter(turn, turn.Player, turn.Players.FindFellowship(7)!));
        mayor.Client.Restart();
        player.Reach(GameStateId.City);
        var own = mayor.Get<IOwnGuildDataProvider>();
        player.Click("ownBanner");
        player.See(DialogConstants.OwnGuildWindow);
        player.Until(() => player.CanUse("helpButton"));
        player.Photograph("fellows");
        var money = mayor.Has(ResourceType.MONEY);

        player.Click("helpButton");
        player.See(DialogConstants.GiveNeighbourlyHelp);
        // A button of the same name is used twice: the first, in the list of members, opens the
        // window for helping, and this one gives the help.
        player.Until(() => player.CanUse("helpButton"));
        player.Photograph("help");
        player.Click("helpButton");
        player.See(DialogConstants.NeighbourlyHelpChestReward);
        mayor.Client.Host.RunFor(1.5f);
        player.Photograph("chest");
        // The range includes both ends, so the test passes if the chest brings no coins. It only
        // rules out that helping costs money.
        Assert.InRange(mayor.Has(ResourceType.MONEY), money, int.MaxValue);
        player.Click("closeButton");

        // Exactly one member has to wait now, the one who was helped. The others can still be
        // helped today.
        player.Until(() => own.GetGuildMembers().Count(member => member.NhCoolDown > 0) == 1);
        mayor.Get<CloseAllDialogsCommand>().Execute();
        player.Until(() => player.Window is null);
        mayor.Get<OpenDialogCommand>().Execute(DialogConstants.OwnGuildWindow, DialogConstants.GuildPerksWindowContent);
        player.See(DialogConstants.OwnGuildWindow);
        // The help also counts for the fellowship, whose progress must reach at least 10 points.
        player.Until(() => mayor.Get<IGuildProgressionModelDataProvider>().GetGuildProgress()?.GuildXP >= 10);
        player.Photograph("perks");
        Assert.Equal("", string.Join('\n', mayor.Client.Problems));
    }

    [Fact]
    public void Coins_that_neighbours_left_in_the_main_hall_are_collected_with_a_click()
    {
        using var mayor = new Mayor(StartingWorld.Advanced);
        var (player, id) = (mayor.Player, mayor.Get<IOwnPlayerModelDataProvider>().Id);
        mayor.Client.World.Visit(id, turn =>
        {
            // Sets the money to exactly 100 by adding the difference: with 250 in stock it adds
            // -150, with 30 it adds 70.
            turn.City.Stock.Add(Resources.Money, 100 - turn.City.Stock[Resources.Money]);
            // Helps at every building that can be helped, in the name of one of the world's own
            // inhabitants, so the main hall is sure to be served if it is on offer.
            foreach (var building in Helping.Offers(turn.City))
                Helping.Apply(turn, building, Locals.IdAt(3));
        });
        mayor.Client.Restart();
        player.Reach(GameStateId.City);
        mayor.CloseGreetings();
        var hall = mayor.City.GetMainHall()!;
        var view = mayor.Client.Stage.Scenes.FindAll<CityEntityView>().First(each => each.CityEntity == hall);
        // The icon over the hall shows that coins are waiting there. Before it appears, a click
        // could open the hall's window and collect nothing.
        player.Until(() => view.Bubble?.Icon is not null);
        player.Photograph("helped");
        var money = mayor.Has(ResourceType.MONEY);

        Click();

        // The first click has to raise the money and remove the icon. Only then does the same
        // click open the window of the main hall.
        player.Until(() => mayor.Has(ResourceType.MONEY) > money && view.Bubble?.Icon is null);
        Click();
        player.See(DialogConstants.CityEntityMainhall);
        Assert.Equal("", string.Join('\n', mayor.Client.Problems));

        // Works out the spot on the screen at each call, so the tap still hits the hall if the
        // camera has moved in between.
        void Click() => mayor.Client.Host.Tap(mayor.Get<ICityMapCameraController>().GetCamera()!.WorldToScreen(view.Center));
    }

    /// <summary>
    /// Founds a fellowship through the form and returns once the player is in it and no window is
    /// open. Callers close the greetings first, so that the typing and the click go to the form.
    /// The name is fixed and names may not repeat, so it works once in a world.
    /// </summary>
    private static void Found(Mayor mayor)
    {
        mayor.Get<OpenDialogCommand>().Execute(DialogConstants.GuildEditWindow);
        mayor.Player.Type("input", "The Night Shift");
        mayor.Player.Click("saveButton");
        mayor.Player.Until(() => mayor.Get<IOwnGuildDataProvider>().IsInGuild);
        mayor.AwaitNoWindow();
    }
}
