namespace Tessary.World.Features;

/// <summary>The chat of a fellowship.</summary>
[SavedAs("ChatRoom")]
internal sealed class ChatRoom
{
    public int LastLine { get; set; }

    /// <summary>The newest last.</summary>
    public List<ChatLine> Lines { get; set; } = [];

    /// <summary>Lines that computer-run members are about to write.</summary>
    public List<ComingLine> Coming { get; set; } = [];

    /// <summary>When each player last read the chat, in Unix milliseconds.</summary>
    public Dictionary<int, long> Seen { get; set; } = [];
}

internal sealed class ChatLine
{
    public string Id { get; set; } = "";

    public int Author { get; set; }

    public string Text { get; set; } = "";

    /// <summary>In Unix milliseconds.</summary>
    public long Said { get; set; }

    /// <summary>What the author's client wants back with its own line.</summary>
    public string Data { get; set; } = "{}";
}

internal sealed class ComingLine
{
    public int Author { get; set; }

    public long Due { get; set; }
}
