namespace Tessary.World.Features;

/// <summary>A conversation by letters. Real players find it in their <see cref="Mailbox"/> until they delete it.</summary>
[SavedAs("Conversation")]
internal sealed class Conversation
{
    /// <summary>The author's id in letters from the game itself. No player has this id.</summary>
    public const int Support = -1;

    public int Id { get; set; }

    public string Subject { get; set; } = "";

    public int Initiator { get; set; }

    /// <summary>The ids of all participants except the initiator.</summary>
    public List<int> Recipients { get; set; } = [];

    /// <summary>The id of the fellowship to which the conversation was sent, or 0.</summary>
    public int Fellowship { get; set; }

    /// <summary>The letters, oldest first.</summary>
    public List<Letter> Letters { get; set; } = [];

    public bool Includes(int playerId) => Initiator == playerId || Recipients.Contains(playerId);
}

internal sealed class Letter
{
    public int Id { get; set; }

    public int Author { get; set; }

    public string Text { get; set; } = "";

    /// <summary>When the letter was written, in Unix seconds. Each letter of a conversation has a different time.</summary>
    public long Written { get; set; }
}
