using Tessary.World.Content;

namespace Tessary.World.Features;

/// <summary>Counts all conversations and letters of a world, so that each gets a different id.</summary>
[SavedAs("PostOffice")]
internal sealed class PostOffice
{
    public int Conversations { get; set; }

    public int Letters { get; set; }
}

/// <summary>Delivers letters, and lets computer-run neighbours answer them.</summary>
internal static class Mail
{
    public const string Badge = "messages";

    public const int MaxRecipients = 50, MaxSubject = 100, MaxText = 2000;

    private static readonly string[] Answers =
    [
        "Thank you for your letter! It made my morning.",
        "I was just thinking of you. How is your city growing?",
        "Good to hear from you! My workshops are busy, but there is always time for a friend.",
        "That sounds like a fine plan. Count me in.",
        "I had to read this twice, and smiled both times.",
        "Let me sleep on it. The best ideas come with the morning mist.",
        "Ha! My builders said exactly the same.",
        "If you ever pass by, the kettle is on.",
        "We could trade some planks for marble, if you have any to spare.",
        "I will ask the others what they think.",
        "My scouts told me about your new streets. Very handsome!",
        "Agreed. By the way, do you know a good cure for stubborn gardeners?",
    ];

    public static Conversation Find(Turn turn, int id)
    {
        var conversation = turn.Shared<Conversation>(id);
        return id > 0 && conversation.Includes(turn.PlayerId) && turn.Shared<Mailbox>(turn.PlayerId).Envelopes.ContainsKey(id)
            ? conversation
            : throw new RefusalException("No such letter", "This conversation is not in your mailbox.");
    }

    public static Conversation Begin(Turn turn, string? subject, string? text, List<int> recipients, int fellowship = 0)
    {
        var head = Check(subject, MaxSubject, "Give your letter a subject.");
        var body = Check(text, MaxText, "Write something first.");
        var conversation = Create(turn, head, turn.PlayerId, recipients, fellowship);
        Post(turn, conversation, turn.PlayerId, body, turn.Now);
        ExpectAnswers(turn, conversation);
        return conversation;
    }

    public static Letter Answer(Turn turn, Conversation conversation, string? text)
    {
        var letter = Post(turn, conversation, turn.PlayerId, Check(text, MaxText, "Write something first."), turn.Now);
        ExpectAnswers(turn, conversation);
        return letter;
    }

    public static Conversation Create(Turn turn, string subject, int initiator, List<int> recipients, int fellowship = 0)
    {
        var id = ++turn.Shared<PostOffice>().Conversations;
        var conversation = turn.Shared<Conversation>(id);
        conversation.Id = id;
        conversation.Subject = subject;
        conversation.Initiator = initiator;
        conversation.Recipients = recipients;
        conversation.Fellowship = fellowship;
        return conversation;
    }

    public static Letter Post(Turn turn, Conversation conversation, int author, string text, long written)
    {
        var letter = new Letter
        {
            Id = ++turn.Shared<PostOffice>().Letters,
            Author = author,
            Text = text,
            Written = Math.Max(written, 1 + (conversation.Letters.LastOrDefault()?.Written ?? 0)),
        };
        conversation.Letters.Add(letter);
        foreach (var reader in ReadersOf(conversation))
        {
            var mailbox = turn.Shared<Mailbox>(reader);
            mailbox.Touch(conversation.Id, letter.Written).IsRead = reader == author;
            if (reader == author)
                continue;
            mailbox.Unseen.Add(conversation.Id);

            // Players are told about a new letter only if the request has loaded their city.
            if (reader != turn.PlayerId)
                _ = turn.For(reader).City;
        }

        return letter;
    }

    /// <summary>Posts the planned answers of computer-run neighbours that are due now.</summary>
    public static void Deliver(Turn turn)
    {
        var coming = turn.Shared<Mailbox>(turn.PlayerId).Coming;
        foreach (var answer in coming.Where(each => each.Due <= turn.Now).OrderBy(each => each.Due).ToList())
        {
            coming.Remove(answer);
            var conversation = turn.Shared<Conversation>(answer.Conversation);
            var text = Answers[(conversation.Letters.Count * 5 + answer.Author) % Answers.Length];
            Post(turn, conversation, answer.Author, text, answer.Due);
        }
    }

    /// <summary>Sends the player's conversations to all their readers again, because the player has a new name.</summary>
    public static void SendAnew(Turn turn)
    {
        var conversations = turn.Shared<Mailbox>(turn.PlayerId).Envelopes.Keys.Select(id => turn.Shared<Conversation>(id));
        foreach (var reader in conversations.SelectMany(ReadersOf).Distinct().ToList())
        {
            turn.Shared<Mailbox>(reader).SendAnew();
            _ = turn.For(reader).City;
        }
    }

    private static IEnumerable<int> ReadersOf(Conversation conversation) =>
        conversation.Recipients.Prepend(conversation.Initiator).Where(IsPerson);

    private static bool IsPerson(int playerId) => playerId > 0 && !Locals.IsLocal(playerId);

    // Plans the answers of computer-run neighbours. At most three of them answer.
    private static void ExpectAnswers(Turn turn, Conversation conversation)
    {
        var coming = turn.Shared<Mailbox>(turn.PlayerId).Coming;
        var others = conversation.Recipients.Prepend(conversation.Initiator).Where(Locals.IsLocal).ToArray();
        turn.Chance.Shuffle(others);
        var due = turn.Now;
        foreach (var other in others.Take(3))
        {
            due += turn.Chance.Next(20, 90);
            if (!coming.Exists(each => each.Conversation == conversation.Id && each.Author == other))
                coming.Add(new ComingAnswer { Conversation = conversation.Id, Author = other, Due = due });
        }
    }

    private static string Check(string? text, int most, string ifEmpty)
    {
        var trimmed = (text ?? "").Trim();
        if (trimmed == "")
            throw new RefusalException("Not sent", ifEmpty);
        return trimmed.Length <= most
            ? German.KeepAsWritten(trimmed)
            : throw new RefusalException("Not sent", $"A letter takes at most {most} characters.");
    }
}
