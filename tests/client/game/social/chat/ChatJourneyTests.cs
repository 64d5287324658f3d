/*
 * Plays the fellowship chat from joining to talking, with a client and its world both held by one
 * Mayor. A test changes the world through Act, restarts the client where it must learn of a new
 * membership, and polls with RunUntil until the chat model shows the result. Only then does it
 * look at the panel, the scroll position or the input field. Chat and Messages are read afresh on
 * each use, so they follow restarts and reconnections. Dispose turns problems that the client has
 * collected into a failure of the test.
 */
using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Engine.Ui.Dialogs.Popups;
using Tessary.Client.Game.Fellowships;
using Tessary.Client.Game.Hud.SidePanels;
using Tessary.Client.Game.Social.Chat;
using Tessary.Client.Game.Social.Players;
using Tessary.World;
using Tessary.World.Features;
using WorldChat = Tessary.World.Features.Chat;

namespace Tessary.Client.Tests.Game;

/// <summary>A player at the mouse who joins a fellowship and talks to it.</summary>
public sealed class ChatJourneyTests : IDisposable
{
    /// <summary>
    /// xUnit builds a new instance of the class for each test, so memberships, chat lines and
    /// faults do not carry over from one test to the next.
    /// </summary>
    private readonly Mayor mayor = new(StartingWorld.Advanced);

    private IChatModelDataProvider Chat => mayor.Get<IChatModelDataProvider>();

    /// <summary>
    /// Empty instead of null while there is no guild room, so that waits can poll it during a
    /// restart or reconnection.
    /// </summary>
    private IReadOnlyList<CoreChatMessage> Messages => Chat.GetGuildChatRoom()?.History ?? [];

    public void Dispose()
    {
        // Fetched before the client is disposed and asserted after it, so that a failing check
        // still leaves nothing running.
        var problems = mayor.Client.Problems;
        mayor.Dispose();
        Assert.True(problems.Count == 0, string.Join('\n', problems));
    }

    [Fact]
    public void The_chat_follows_the_fellowship_and_the_fellows_answer()
    {
        Assert.False(Chat.IsConnected);
        Act(turn => Membership.Enter(turn, turn.Player, turn.Players.FindFellowship(3)!));
        // The membership was entered in the world only; the client starts over to pick it up and
        // connect.
        mayor.Client.Restart();
        mayor.Client.RunUntil(() => Chat.IsConnected);
        Assert.True(mayor.Get<IOwnGuildDataProvider>().IsInGuild);

        // Markup, quotes and umlauts must come through unaltered: the same string is compared
        // after the reconnection below.
        Say("<size=90>Good morning</size> \"all\" äöü");
        Assert.True(Chat.IsOutboundMessage(Assert.Single(Messages)));
        // The sent line is shown at once as outbound. The wait ends when the first message no
        // longer is, and the count guards the index while the history is empty.
        mayor.Client.RunUntil(() => Messages.Count > 0 && !Chat.IsOutboundMessage(Messages[0]));
        // Spaces and capitals around the command must not keep a second message from coming.
        Say(" /WHO ");
        mayor.Client.RunUntil(() => Messages.Count == 2);

        // An event may have begun, and says so.
        mayor.CloseGreetings();
        var panel = mayor.Client.Find<RightSidePanelMediator>().Node;
        mayor.Client.RunUntil(() => panel.GetAllInChildren<SidePanelHandleMediator>().Any());
        mayor.Client.Host.RunFor(1);
        mayor.Client.Host.Click(panel.GetAllInChildren<SidePanelHandleMediator>().Last().Node);
        mayor.Client.Host.RunFor(2);
        Photograph("chat");

        mayor.Client.World.DropSockets();
        // Without waiting for the loss first, the next wait could be met by the old connection,
        // and nothing would be proved about the history after reconnecting.
        mayor.Client.RunUntil(() => !Chat.IsConnected);
        mayor.Client.RunUntil(() => Chat.IsConnected && Messages.Count > 0);
        Assert.Equal("<size=90>Good morning</size> \"all\" äöü", Messages[0].Text);
    }

    [Fact]
    public void A_message_that_finds_no_room_on_the_disk_is_refused_in_words()
    {
        Act(turn => Membership.Enter(turn, turn.Player, turn.Players.FindFellowship(3)!));
        mayor.Client.Restart();
        mayor.Client.RunUntil(() => Chat.IsConnected);
        mayor.CloseGreetings();
        // Set only now, so that entering the fellowship and the restart still succeed and the
        // fault meets the message alone.
        mayor.Faults.FullDisk = true;

        Say("Good morning");
        mayor.Player.Until(() => mayor.Player.Reads("There is no room left to save your city in."));
        Assert.True(Chat.IsConnected);
    }

    [Fact]
    public void The_open_panel_outlasts_news_and_says_where_today_begins()
    {
        Act(turn =>
        {
            var fellowship = turn.Players.FindFellowship(3)!;
            // The lines lie in the room before the player enters. Said is in milliseconds while
            // turn.Now is in seconds: three days are 259,200 seconds, so that line is dated
            // 259,200,000 milliseconds back.
            turn.Shared<ChatRoom>(3).Lines.AddRange(((int[])[5, 3, 0]).Select(days => new ChatLine
            {
                Id = $"{days}",
                Author = fellowship.Members.Keys.First(),
                Text = $"{days} days ago",
                Said = 1000 * (turn.Now - days * 86_400),
            }));
            Membership.Enter(turn, turn.Player, fellowship);
        });
        mayor.Client.Restart();
        mayor.Client.RunUntil(() => Messages.Count >= 3);
        mayor.CloseGreetings();
        var panel = OpenPanel();
        Photograph("chat-days");
        // Three ages make two dividers: the lines of five and three days ago share "Older", and
        // the one of today gets its own.
        Assert.Equal(
            ["Older", "Today"], panel.Node.GetAllInChildren<ChatDividerView>()
                .Select(each => each.Node.GetInChildren<Text>()!.Text));

        // The window covers the open panel while the fellowship is refreshed and the connection
        // lost and regained, so the panel has to take in news while it is hidden.
        mayor.Get<OpenDialogCommand>().Execute(DialogConstants.SettingsWindow);
        mayor.Client.Host.RunFor(1);
        mayor.Get<RefreshOwnGuildCommand>().Execute();
        mayor.Client.World.DropSockets();
        mayor.Client.RunUntil(() => !Chat.IsConnected);
        mayor.Client.RunUntil(() => Chat.IsConnected && Messages.Count >= 3);
        Assert.DoesNotContain(mayor.Client.Host.Log.Lines, line => line.Contains("routine cannot start"));
        // With the windows gone the panel must be expanded without another click on its handle.
        mayor.Get<CloseAllDialogsCommand>().Execute();
        mayor.Client.RunUntil(() => panel.IsViewExpanded);
    }

    [Fact]
    public void The_chat_stays_where_the_player_reads()
    {
        Act(turn =>
        {
            var fellowship = turn.Players.FindFellowship(3)!;
            // Forty lines one second apart, from 99 seconds ago for the first to 60 seconds ago
            // for the last, give the list enough length to scroll.
            turn.Shared<ChatRoom>(3).Lines.AddRange(Enumerable.Range(1, 40).Select(number => new ChatLine
            {
                Id = $"{number}",
                Author = fellowship.Members.Keys.First(),
                Text = $"Line {number}",
                Said = 1000 * (turn.Now - 100 + number),
            }));
            Membership.Enter(turn, turn.Player, fellowship);
        });
        mayor.Client.Restart();
        mayor.Client.RunUntil(() => Messages.Count >= 40);
        mayor.CloseGreetings();
        OpenPanel();
        var scroll = mayor.Client.Find<ChatPanelMediator>().Node.GetInChildren<ScrollView>()!;
        // Zero is the end with the newest line, where a freshly opened chat has to be.
        Assert.Equal(0, scroll.VerticalNormalizedPosition, 2);

        scroll.VerticalNormalizedPosition = 0.5f;
        mayor.Client.Host.RunFor(0.5);
        // The place of a line on the screen is compared, not the normalized position, because a
        // new line lengthens the list and so changes the normalized value of the same spot.
        var place = PlaceOf("Line 20");
        Hear();
        Assert.Equal(place, PlaceOf("Line 20"), 1);
        mayor.Get<OpenDialogCommand>().Execute(DialogConstants.SettingsWindow);
        mayor.Client.Host.RunFor(1);
        Hear();
        mayor.Get<CloseAllDialogsCommand>().Execute();
        mayor.Client.Host.RunFor(1);
        Assert.Equal(place, PlaceOf("Line 20"), 1);

        // The player's own message leads from the middle of the list to its end, unlike the
        // messages of others above.
        mayor.Player.Type("inputField", "Good morning");
        mayor.Player.Press(Key.Enter);
        mayor.Client.Host.RunFor(1);
        Assert.Equal(0, scroll.VerticalNormalizedPosition, 2);
        // Who is at the end stays there, even when the view shrinks and another line arrives.
        mayor.Client.Stage.ScreenSize = new(1280, 600);
        Hear();
        Assert.Equal(0, scroll.VerticalNormalizedPosition, 2);

        float PlaceOf(string text) =>
            scroll.Node.GetAllInChildren<Text>().First(each => each.Text == text).Node.WorldRect.Center.Y;
    }

    [Fact]
    public void A_line_is_finished_after_a_message_has_covered_it_but_the_chat_does_not_call_back_who_has_left_it()
    {
        Act(turn => Membership.Enter(turn, turn.Player, turn.Players.FindFellowship(3)!));
        mayor.Client.Restart();
        mayor.Client.RunUntil(() => Chat.IsConnected);
        mayor.AwaitEvent();
        OpenPanel();
        var field = (InputField)mayor.Player.Reachable("inputField");
        // Control+Left jumps before "morning" and Left before the space, so a "d" typed there
        // completes "Good". This shows that the caret's place outlasts the popup, not just the
        // focus.
        mayor.Player.Type("inputField", "Goo morning");
        mayor.Client.Host.PressKey(Key.Left, KeyModifiers.Control);
        mayor.Client.Host.PressKey(Key.Left);

        Interrupt();
        mayor.Client.Host.Type("d");
        Assert.Equal("Good morning", field.Text);
        mayor.Player.Press(Key.Enter);
        // After both Enters the field must be empty and still take keys: "Tea?" is then all it
        // holds.
        mayor.Player.Press(Key.Enter);
        mayor.Client.Host.Type("Tea?");
        Assert.Equal("Tea?", field.Text);
        mayor.Client.RunUntil(() => Messages.Any(message => message.Text == "Good morning"));

        // The click on the list takes the focus from the field, so closing the popup must not give
        // it back and "lost" must not be added to "Tea?".
        mayor.Client.Host.Click(mayor.Client.Find<ChatPanelMediator>().Node.GetInChildren<ScrollView>()!);
        Interrupt();
        mayor.Client.Host.Type("lost");
        Assert.Equal("Tea?", field.Text);

        // Types "lost" right after asking for the popup, before it is seen; callers check the
        // field's text afterwards to show that none of it arrived there. Enter then closes the
        // popup.
        void Interrupt()
        {
            mayor.Player.Open(DialogConstants.ConfirmationPopup, new ConfirmationPopupParam("News", "") { ShowCancel = false });
            mayor.Client.Host.Type("lost");
            mayor.Player.See(DialogConstants.ConfirmationPopup);
            mayor.Player.Press(Key.Enter);
            mayor.AwaitNoWindow();
        }
    }

    /// <summary>Lets another member say something.</summary>
    private void Hear()
    {
        // Taken before the line is delivered, so the wait below cannot be met by older messages.
        var count = Messages.Count;
        Act(turn =>
        {
            // Due now, so that Deliver hands the line out in the same visit.
            turn.Shared<ChatRoom>(3).Coming.Add(new ComingLine
            {
                Author = turn.Players.FindFellowship(3)!.Members.Keys.First(),
                Due = turn.Now,
            });
            WorldChat.Deliver(turn);
        });
        mayor.Client.RunUntil(() => Messages.Count > count);
        mayor.Client.Host.RunFor(0.5);
    }

    /// <summary>
    /// Clicks the last handle and waits until the panel is expanded. Windows that could cover the
    /// handle must be gone, which is why callers first close greetings or await the event.
    /// </summary>
    private RightSidePanelMediator OpenPanel()
    {
        var panel = mayor.Client.Find<RightSidePanelMediator>();
        mayor.Client.RunUntil(() => panel.Node.GetAllInChildren<SidePanelHandleMediator>().Any());
        mayor.Client.Host.RunFor(1);
        mayor.Client.Host.Click(panel.Node.GetAllInChildren<SidePanelHandleMediator>().Last().Node);
        mayor.Client.RunUntil(() => panel.IsViewExpanded);
        mayor.Client.Host.RunFor(1);
        return panel;
    }

    /// <summary>
    /// Sends by command instead of through the panel, so it works while the panel is closed; the
    /// guild room must exist already.
    /// </summary>
    private void Say(string text) => mayor.Get<CoreChatSendMessageCommand>().Execute(text, Chat.GetGuildChatRoom()!.ChannelName);

    /// <summary>
    /// Runs the change in the world as a turn of the player's own city.
    /// </summary>
    private void Act(Action<Tessary.World.Game.Turn> act) =>
        mayor.Client.World.Visit(mayor.Get<IOwnPlayerModelDataProvider>().Id, act);

    /// <summary>
    /// Saves a picture only if the variable names a folder, which is created when missing;
    /// otherwise a run writes none.
    /// </summary>
    private void Photograph(string name)
    {
        if (Environment.GetEnvironmentVariable("TESSARY_PICTURES") is { } folder)
            mayor.Client.Host.SavePicture(Path.Combine(Directory.CreateDirectory(folder).FullName, $"{name}.png"));
    }
}
