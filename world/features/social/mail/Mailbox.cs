namespace Tessary.World.Features;

/// <summary>A player's conversations, and what the player has done with them.</summary>
[SavedAs("Mailbox")]
internal sealed class Mailbox
{
    public bool IsOpen { get; set; }

    /// <summary>The conversations in the mailbox, by their ids.</summary>
    public Dictionary<int, Envelope> Envelopes { get; set; } = [];

    /// <summary>The ids of conversations that got new letters after the player last looked into the mailbox.</summary>
    public HashSet<int> Unseen { get; set; } = [];

    /// <summary>Why the player has reported letters, by the letters' ids.</summary>
    public Dictionary<int, string> Reports { get; set; } = [];

    public HashSet<int> Ignored { get; set; } = [];

    /// <summary>Answers that computer-run neighbours are going to write.</summary>
    public List<ComingAnswer> Coming { get; set; } = [];

    public IEnumerable<KeyValuePair<int, Envelope>> NewestFirst => Envelopes.OrderByDescending(each => each.Value.Changed);

    /// <summary>Moves a conversation to the top. Its time must increase, or the client ignores the change.</summary>
    public Envelope Touch(int conversation, long now)
    {
        var changed = Math.Max(now, 1 + Envelopes.Values.Select(each => each.Changed).DefaultIfEmpty().Max());
        if (!Envelopes.TryGetValue(conversation, out var envelope))
            Envelopes[conversation] = envelope = new Envelope();
        envelope.Changed = changed;
        return envelope;
    }

    /// <summary>Lets the client get all conversations again, in the same order.</summary>
    public void SendAnew()
    {
        // Adds one second to each time. Otherwise, the client ignores the change.
        foreach (var envelope in Envelopes.Values)
            envelope.Changed++;
    }
}

internal sealed class Envelope
{
    public bool IsRead { get; set; }

    /// <summary>When the conversation last changed, in Unix seconds.</summary>
    public long Changed { get; set; }
}

internal sealed class ComingAnswer
{
    public int Conversation { get; set; }

    public int Author { get; set; }

    public long Due { get; set; }
}
