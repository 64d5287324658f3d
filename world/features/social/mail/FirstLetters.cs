namespace Tessary.World.Features;

/// <summary>
/// Fills a new mailbox with letters. In a city that starts in a later chapter, the mailbox also gets older conversations.
/// </summary>
internal static class FirstLetters
{
    private const int Hour = 3_600;
    private const int NewcomersLastChapter = 3;

    private static readonly Sample[] Old =
    [
        new(Kind.Group, 3, 410, "Bridge over the brook",
        [
            "The old bridge will not last another winter. Who brings planks?",
            "I have forty to spare, and a cart that is almost round on all wheels.",
            "Then we meet at the brook. Bring gloves.",
        ]),
        new(Kind.Neighbour, 1, 395, "A lost goose",
        [
            "A goose with a very determined look walked into my city this morning. Is she yours?",
            "If she bites, she is mine. Thank you for keeping her!",
        ]),
        new(Kind.Neighbour, 1, 371, "Your new workshop",
        [
            "I saw the smoke from your new workshop. What are you making that smells so good?",
        ]),
        new(Kind.Own, 1, 350, "Marble for planks",
        [
            "Would you take two carts of planks for one of marble?",
            "Gladly. My stonecutters have been far too quiet.",
        ]),
        new(Kind.Group, 5, 322, "Choir practice",
        [
            "We sing on the hill on the first evening of the week. No talent needed.",
            "My neighbors will tell you that I am proof of that.",
        ]),
        new(Kind.Neighbour, 1, 300, "Wonders",
        [
            "Have you seen the lights above my wonder? Every knowledge point you gave is up there. Thank you!",
        ]),
        new(Kind.Heralds, 1, 280, "How letters find their way",
        [
            "Write to several neighbors at once, to your fellowship, or to one friend. Whoever is written to can answer everybody.",
            "If a letter is unkind, click the portrait beside it and report it to us.",
        ]),
        new(Kind.Group, 4, 251, "Who feeds the owls?",
        [
            "The owls have eaten my notes again. Whose turn is it to feed them?",
            "Mine. I thought that they liked poetry.",
        ]),
        new(Kind.Neighbour, 1, 230, "Scouts at the border",
        [
            "Your scouts asked mine for directions. Both parties are now lost, but in good company.",
        ]),
        new(Kind.Own, 1, 204, "Thank you",
        [
            "Thank you for polishing my statues!",
            "Any time. The one with the mustache winked at me.",
        ]),
        new(Kind.Fellowship, 1, 180, "Room for one more builder",
        [
            "We have an empty chair at our table and a lot of cake. Come and join us whenever you like.",
        ]),
        new(Kind.Neighbour, 1, 161, "Recipe",
        [
            "You asked for the soup: three onions, a fistful of thyme, and patience.",
            "I had everything but the patience. It was still good.",
        ]),
        new(Kind.Group, 6, 140, "Lanterns for the harvest feast",
        [
            "Everybody brings one lantern, and nobody brings a goat this time.",
            "One goat. One! And people talk about it for years.",
        ]),
        new(Kind.Neighbour, 1, 118, "Steel",
        [
            "I am short of steel for my barracks. I pay in crystal, and in gossip.",
        ]),
        new(Kind.Group, 40, 96, "The great midsummer market",
        [
            "All cities between the river and the hills are invited to the great midsummer market. Stalls are free, and so is the lemonade.",
            "I bring candles and two musicians.",
            "We will be there with silk, and with my mother.",
            "Please keep a stall in the shade for my ice carvings.",
        ]),
        new(Kind.Neighbour, 1, 71, "Storm",
        [
            "The storm took my weather vane. If it lands with you, please send it back by the next wind.",
        ]),
        new(Kind.Own, 1, 50, "Your gardens",
        [
            "How do you get your gardens so green?",
            "I talk to them every evening. Mostly about you!",
        ]),
        new(Kind.Group, 7, 29, "Tournament",
        [
            "Who scouts which province? I take everything with a view.",
            "Then I take everything without stairs.",
        ]),
    ];

    private static readonly Sample[] Welcome =
    [
        new(Kind.Neighbour, 1, 0, "Hello, neighbor!",
        [
            "Hello! I live just over the hill. It is good to see lights in the valley again. Write to me if you need anything.",
        ]),
        new(Kind.Heralds, 1, 0, "Welcome to Tessary",
        [
            "Welcome, and thank you for building with us! Your neighbors are friendly people: visit them, trade with them, and write to them.",
            "We wish you a growing city and good weather.",
        ]),
    ];

    private enum Kind
    {
        Heralds,
        Neighbour,

        /// <summary>A conversation that the player has begun with a neighbour.</summary>
        Own,
        Group,
        Fellowship,
    }

    public static void Send(Turn turn)
    {
        var neighbour = 0;
        if (Research.ChapterOf(turn.City) > NewcomersLastChapter)
        {
            foreach (var sample in Old)
                Send(turn, sample, neighbour++);
            var mailbox = turn.Shared<Mailbox>(turn.PlayerId);
            mailbox.Unseen.Clear();
            foreach (var envelope in mailbox.Envelopes.Values)
                envelope.IsRead = true;
        }

        foreach (var sample in Welcome)
            Send(turn, sample, neighbour++);
    }

    private static void Send(Turn turn, Sample sample, int neighbour)
    {
        // Chooses a fellowship with only computer-run members, so that the letter does not seem to come from a real player.
        var fellowship = sample.Kind == Kind.Fellowship
            ? turn.Players.Fellowships.Find(each => each.Members.Count > 0 && each.Members.Keys.All(Locals.IsLocal))
            : null;
        int[] authors = sample.Kind switch
        {
            Kind.Heralds => [Conversation.Support],
            Kind.Neighbour => [Locals.IdAt(neighbour), turn.PlayerId],
            Kind.Own => [turn.PlayerId, Locals.IdAt(neighbour)],
            Kind.Fellowship =>
                [.. fellowship?.Members.OrderByDescending(member => member.Value).Select(member => member.Key) ?? []],
            _ => [.. Enumerable.Range(neighbour, sample.Others).Select(Locals.IdAt)],
        };
        if (authors is not [var initiator, ..])
            return;
        List<int> recipients = [.. authors.Prepend(turn.PlayerId).Distinct().Where(id => id != initiator)];
        var conversation = Mail.Create(turn, sample.Subject, initiator, recipients, fellowship?.Id ?? 0);
        var begun = turn.Now - sample.HoursAgo * Hour;
        foreach (var (index, line) in sample.Lines.Index())
            Mail.Post(turn, conversation, authors[index % authors.Length], line, Math.Min(turn.Now, begun + index * Hour / 4));
    }

    private sealed record Sample(Kind Kind, int Others, int HoursAgo, string Subject, string[] Lines);
}
