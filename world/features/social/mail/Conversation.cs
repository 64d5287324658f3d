namespace Tessary.World.Features;

/// <summary>Letters that several players write each other. Everybody who takes part has it in a <see cref="Mailbox"/>.</summary>
[SavedAs("Conversation")]
internal sealed class Conversation
{
    /// <summary>The author of letters from the world itself. No player has that id.</summary>
    public const int Support = -1;

    public int Id { get; set; }

    public string Subject { get; set; } = "";

    public int Initiator { get; set; }

    /// <summary>All but the initiator.</summary>
    public List<int> Recipients { get; set; } = [];

    /// <summary>The fellowship it was sent to, or 0.</summary>
    public int Fellowship { get; set; }

    /// <summary>In the order in which they were written.</summary>
    public List<Letter> Letters { get; set; } = [];

    public bool Includes(int playerId) => Initiator == playerId || Recipients.Contains(playerId);
}

internal sealed class Letter
{
    public int Id { get; set; }

    public int Author { get; set; }

    public string Text { get; set; } = "";

    /// <summary>In Unix seconds; no two of a conversation are alike.</summary>
    public long Written { get; set; }
}
