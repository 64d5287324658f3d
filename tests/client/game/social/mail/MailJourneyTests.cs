/*
 * Plays the mailbox through its windows: reading, answering, drafting, writing and failing to
 * fetch. Open shows the mailbox window and returns once the first conversation has loaded; from
 * there the tests type and click, then wait until the mailbox model holds the expected post.
 * Letters from the other side are posted straight into the world. Dispose fails the test if the
 * client has collected problems.
 */
using Tessary.Api.Records;
using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Game.Social.Mail;
using Tessary.Client.Game.Social.Players;
using Tessary.Client.Game.Social.Portraits;
using Tessary.World;
using Tessary.World.Faults;

namespace Tessary.Client.Tests.Game;

/// <summary>A player at the mouse with a full mailbox.</summary>
public sealed class MailJourneyTests : IDisposable
{
    private readonly Mayor mayor = new(StartingWorld.Advanced);

    /// <summary>
    /// Looked up on each use, so the tests see the current content of the combined mailbox.
    /// </summary>
    private MessagesMailbox Mailbox => mayor.Get<IMessagesDataProvider>().GetMailBox(MessagesMailboxType.COMBINED);

    public void Dispose()
    {
        var problems = mayor.Client.Problems;
        mayor.Dispose();
        Assert.True(problems.Count == 0, string.Join('\n', problems));
    }

    [Fact]
    public void A_letter_is_read_and_answered_and_the_neighbour_writes_back()
    {
        Open();
        Photograph("mailbox");
        // Further conversations are requested directly, without scrolling. Afterwards there must
        // be 16 to 50, both included, with at least one that is up to date for each value of
        // ConversationType.
        mayor.Get<RequestMessagesCommand>().Execute(MessagesMailboxType.COMBINED, MessagesMailboxMediator.PAGE_REQUEST_COUNT, 50);
        mayor.AwaitAnswers();
        Assert.InRange(Mailbox.Count, 16, 50);
        Assert.Equal(
            Enum.GetValues<ConversationType>().Order(),
            Mailbox.GetAllConversations().Where(each => each.IsUpToDate).Select(each => each.Type).Distinct().Order());

        var letter = Mailbox.GetAllConversations().First(each => each.Type == ConversationType.ONE_TO_ONE);
        // The row is found by the letter's subject, and the click goes to the parent of that
        // label.
        var row = mayor.Client.Stage.Scenes.FindAll<Text>().First(text => text.Text == letter.Subject);
        mayor.Client.Host.Click(row.Node.Parent!);
        mayor.Client.Host.RunFor(2);
        Photograph("conversation");
        mayor.Player.Type("answerInput", "<size=90>Good morning</size>");
        mayor.Player.Click("answerButton");
        // The letter begins with one post, so the second is the answer. Its markup must be kept as
        // typed, and sending must clear both the field and the stored draft.
        mayor.Client.RunUntil(() => letter.Posts.Count == 2);
        mayor.Client.Host.RunFor(1);
        Photograph("answered");
        Assert.Equal("<size=90>Good morning</size>", letter.GetLastPost()!.Post);
        Assert.Equal("", Field("answerInput").Text);
        Assert.Equal("", mayor.Get<IMessageDraftDataProvider>().GetReplyDraft(letter.Id));

        // Closing the window with unsent text must keep it as the reply draft under this letter's
        // id.
        mayor.Player.Type("answerInput", "One more thing");
        mayor.Get<CloseDialogTypeCommand>().Execute(DialogConstants.MessagesConversationWindow);
        mayor.Client.Host.RunFor(1);
        Assert.Equal("One more thing", mayor.Get<IMessageDraftDataProvider>().GetReplyDraft(letter.Id));
    }

    [Fact]
    public void Own_letters_show_the_portrait_that_the_player_has_now()
    {
        Open();
        var letter = Mailbox.GetAllConversations().First(each => each.Type == ConversationType.ONE_TO_ONE);
        // The player's post exists before the portrait changes, so the test shows that an older
        // post takes on the new one.
        mayor.Get<RequestAnswerConversationCommand>().Execute(letter, "Good morning", () => { });
        mayor.Client.RunUntil(() => letter.Posts.Count == 2);
        // Neither the player's current portrait nor the other's avatar will do: the sprite could
        // then be found below without any change.
        var portrait = mayor.Get<IPortraitDataProvider>().GetAllAvailablePortraitsForUser()
            .First(
                each => each.Id != mayor.Get<IOwnPlayerModelDataProvider>().PortraitId && each.Id != letter.OtherPlayer!.Avatar);
        mayor.Get<SetPlayerPortraitCommand>().Execute(portrait);

        mayor.Get<OpenDialogCommand>().Execute(DialogConstants.MessagesConversationWindow, (IConversation)letter);
        mayor.Client.Host.RunFor(2);
        Photograph("portrait");

        Assert.Contains(
            mayor.Get<IPortraitAssetProvider>().GetPlayerPortrait(portrait.Id),
            mayor.Client.Stage.Scenes.FindAll<ConversationPostView>().Select(post => post.PortraitNode.Require<Image>().Sprite));
    }

    [Fact]
    public void An_open_conversation_shows_what_the_other_writes_and_disturbs_neither_typing_nor_reading()
    {
        Open();
        var letter = Mailbox.GetAllConversations().First(each => each.Type == ConversationType.ONE_TO_ONE);
        mayor.Get<CloseAllDialogsCommand>().Execute();
        mayor.Get<OpenDialogCommand>().Execute(DialogConstants.MessagesConversationWindow, (IConversation)letter);
        mayor.Player.See(DialogConstants.MessagesConversationWindow);
        mayor.Player.Type("answerInput", "I was just");

        // Eight calls of two lines each make the conversation long enough to scroll. The number
        // makes each text differ from the last, without which the wait in Hear would be met at
        // once.
        for (var call = 1; call < 9; call++)
            Hear($"Are you there?\nI call for the time number {call}.");
        var scroll = mayor.Client.Find<MessagesConversationContent>().Node.GetInChildren<ScrollView>()!;
        Assert.Equal(0, scroll.VerticalNormalizedPosition, 2);
        // One is the upper end. Who reads there must not be moved by a new post, whereas at zero,
        // the lower end, the view followed the posts.
        scroll.VerticalNormalizedPosition = 1;
        mayor.Client.Host.RunFor(0.5);
        Hear("Hello?");
        Assert.Equal(1, scroll.VerticalNormalizedPosition, 2);
        Assert.Equal("I was just", Field("answerInput").Text);

        // Sending an answer brings the view down to it, even from the upper end.
        mayor.Player.Click("answerButton");
        mayor.Client.RunUntil(() => letter.GetLastPost()!.Post == "I was just");
        mayor.Client.Host.RunFor(0.5);
        Assert.Equal(0, scroll.VerticalNormalizedPosition, 2);

        // Posts in the other player's name within the world and waits until the text is the
        // client's last post; the text must therefore differ from the one before.
        void Hear(string text)
        {
            mayor.Client.World.Visit(mayor.Get<IOwnPlayerModelDataProvider>().Id, turn =>
            {
                var conversation = turn.Shared<Tessary.World.Features.Conversation>(letter.Id);
                Tessary.World.Features.Mail.Post(turn, conversation, letter.OtherPlayer!.Id, text, turn.City.Now);
            });
            mayor.Client.RunUntil(() => letter.GetLastPost()!.Post == text);
            mayor.Client.Host.RunFor(0.5);
        }
    }

    [Fact]
    public void Letters_that_cannot_be_fetched_are_not_asked_for_over_and_over()
    {
        const string Fetch = "MessageService.fetchMessages";
        mayor.CloseGreetings();
        // Always keeps the refusal in force; without it, as in the test that sends a new letter, a
        // second attempt gets through.
        mayor.Faults.Refuse(Fetch, new ClientExceptionVO { title = "No", message = "No." }, FaultSwitches.Always);

        mayor.Get<OpenDialogCommand>().Execute(DialogConstants.MessagesWindow);
        mayor.Client.RunUntil(() => mayor.Faults.Seen(Fetch) > 0);
        var frames = 0;
        // The condition counts its own calls and turns true on the 402nd, which leaves the client
        // ample time to ask again.
        mayor.Client.RunUntil(() => frames++ > 400);

        // A few repetitions are allowed, but a request for each of the passing frames would go far
        // beyond four.
        Assert.InRange(mayor.Faults.Seen(Fetch), 1, 4);
    }

    [Fact]
    public void A_new_letter_goes_out_and_is_the_first_in_the_mailbox()
    {
        mayor.CloseGreetings();
        Photograph("hud");
        mayor.Player.Click("messageButton");
        // The recipient's name is taken from an existing conversation, so that it belongs to a
        // player the world knows.
        mayor.Client.RunUntil(() => Mailbox.GetAllConversations().Any(each => each.OtherPlayer is not null));
        var neighbour = Mailbox.GetAllConversations().First(each => each.OtherPlayer is not null).OtherPlayer!.Name!;
        mayor.Get<CloseDialogTypeCommand>().Execute(DialogConstants.MessagesWindow);
        mayor.Client.Host.RunFor(1);
        mayor.Get<MessagesOpenCreateMessageWithRecipientCommand>().Execute(neighbour);
        mayor.Client.Host.RunFor(2);
        mayor.Player.Type("subjectInput", "Tea");
        mayor.Player.Press(Key.Enter);
        // No field is named here: the text relies on Enter having moved the focus on from the
        // subject.
        mayor.Client.Host.Type("At noon?\nI bring the cups.");
        Photograph("writing");
        mayor.Player.Click("recipientsField");
        mayor.Client.Host.RunFor(1);
        Photograph("recipients");
        mayor.Player.Click("confirmButton");
        mayor.Client.Host.RunFor(1);

        // The first attempt is refused. The second click sends without anything being typed again,
        // so the window must have kept the letter through the error.
        mayor.Faults.Refuse("MessageService.sendMessage", new SoftGameExceptionVO { title = "No", message = "Not now." });
        mayor.Player.Click("sendButton");
        mayor.Player.See(DialogConstants.GenericErrorPopup);
        mayor.Player.Click("buttonComponent");
        mayor.Player.Click("sendButton");
        // The new letter must come first in the mailbox, not merely be in it.
        mayor.Client.RunUntil(() => Mailbox.GetAllConversations()[0].Subject == "Tea");
        mayor.Client.Host.RunFor(3);
        Photograph("sent");

        Assert.True(mayor.Get<IMessageDraftDataProvider>().IsEmpty());
        var letter = Mailbox.GetAllConversations()[0];
        Assert.Equal(("Tea", neighbour), (letter.Subject, letter.OtherPlayer?.Name));
        Assert.Contains(
            mayor.Get<IPortraitAssetProvider>().GetUnknownPlayerPortrait(),
            mayor.Client.Find<MessagesMailboxMediator>().Node.GetAllInChildren<Image>().Select(image => image.Sprite));
    }

    [Fact]
    public void A_long_title_is_not_cut_in_the_middle_of_an_emoji()
    {
        // The text before the emoji is 33 characters long. The thumb with its skin tone takes four
        // UTF-16 units that belong together, so a cut among them has to drop it whole and leave
        // the 33 characters and the ellipsis.
        var letter = Actor.Of<IConversation>().Answer("Subject", "Thirty-three letters and a thumb 👍🏽 up");

        mayor.Get<OpenDialogCommand>().Execute(DialogConstants.MessagesConversationWindow, letter.As<IConversation>());

        mayor.Client.RunUntil(() => mayor.Player.Reads("Thirty-three letters and a thumb …"));
    }

    /// <summary>
    /// Searches the loaded scenes by node name and throws if no such field is shown.
    /// </summary>
    private InputField Field(string name) =>
        mayor.Client.Stage.Scenes.FindAll<InputField>().First(each => each.Node.Name == name);

    private void Open(DialogBase? tab = null)
    {
        mayor.Get<OpenDialogCommand>().Execute(DialogConstants.MessagesWindow, tab);
        // The count comes first because the mailbox may still be empty, and index 0 would then
        // fail.
        mayor.Client.RunUntil(() => Mailbox.Count > 0 && !Mailbox.GetAllConversations()[0].IsLoading);
        mayor.Client.Host.RunFor(1);
    }

    /// <summary>
    /// The prefix keeps these pictures apart from those of other tests in the same folder.
    /// </summary>
    private void Photograph(string name)
    {
        if (Environment.GetEnvironmentVariable("TESSARY_PICTURES") is { } folder)
            mayor.Client.Host.SavePicture(Path.Combine(Directory.CreateDirectory(folder).FullName, $"mail-{name}.png"));
    }
}
