/*
 * Compares the cost of a frame while scrolling through a long and a short conversation. Open
 * builds a conversation in memory, shows it in a new window and returns its list. Both sides share
 * the variable that holds this list, so each has its own Open as a preparing step; without it,
 * Scroll would move the other side's list.
 */
using Tessary.Api.Records;
using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Engine.Ui.Lists;
using Tessary.Client.Game.Social.Mail;
using Tessary.Client.Game.Social.Players;

namespace Tessary.Benchmarks;

/// <summary>A long conversation beside a short one.</summary>
internal sealed class ConversationBenchmark : IBenchmark
{
    public void Run(Report report)
    {
        using var session = new Session();
        var list = Open(20);
        var place = 0;
        report.Ratio(
            "a frame of scrolling through 2000 letters, against 20", 1.5, () => Scroll(2000), () => Scroll(20),
            5, () => list = Open(2000),
            () => list = Open(20));

        RecyclerScrollview Open(int letters)
        {
            session.CloseWindows();
            var conversation = new Conversation(1);
            var author = new BasePlayerVO { player_id = 7, name = "Wilda", avatar = "portrait_id_humans", race = "humans" };
            // The texts repeat their phrase 1 to 20 times, so 20 letters hold each length once,
            // and 2000 hold the same mix a hundred times.
            conversation.UpdateFromServer(
                new MessageVO
                {
                    id = 1,
                    subject = "Roses",
                    initiator = author,
                    recipients = ["Wilda"],
                    status = "read",
                    created_at = "1",
                    updatedAt = 1,
                    posts = [.. Enumerable.Range(1, letters).Select(number => new MessagePostVO
                    {
                        post_id = number, author = author, created_at = $"{number}",
                        post = string.Concat(Enumerable.Repeat("More roses! ", 1 + number % 20)),
                    })],
                },
                session.Get<IOwnPlayerModelDataProvider>());
            session.Get<OpenDialogCommand>().Execute(DialogConstants.MessagesConversationWindow, conversation);
            session.Host.RunFor(2);
            return session.Host.Stage.Scenes.FindAll<RecyclerScrollview>().Last();
        }

        void Scroll(int letters)
        {
            // The count runs on across both conversations and wraps at the end of the list: 2005
            // becomes position 5 in either.
            list.SetPosition(place++ % letters);
            session.Frame();
        }
    }
}
