namespace Tessary.World.Features;

/// <summary>The chat of a fellowship.</summary>
[SavedAs("ChatRoom")]
internal sealed class ChatRoom
{
    public int LastLine { get; set; }

    /// <summary>The latest messages. The newest is last.</summary>
    public List<ChatLine> Lines { get; set; } = [];

    /// <summary>Messages that computer-run members are going to write.</summary>
    public List<ComingLine> Coming { get; set; } = [];

    /// <summary>When each player last read the chat, in Unix milliseconds.</summary>
    public Dictionary<int, long> Seen { get; set; } = [];
}

internal sealed class ChatLine
{
    public string Id { get; set; } = "";

    public int Author { get; set; }

    public string Text { get; set; } = "";

    /// <summary>When the message was written, in Unix milliseconds.</summary>
    public long Said { get; set; }

    /// <summary>
    /// Data from the author's client. The client gets it back with the message, and so recognizes its own message.
    /// </summary>
    public string Data { get; set; } = "{}";
}

internal sealed class ComingLine
{
    public int Author { get; set; }

    public long Due { get; set; }
}
