namespace Tessary.World.Features;

/// <summary>A quest as it was written.</summary>
/// <param name="Id">Cities remember it, so it stays what it is. The gaps leave room for more.</param>
/// <param name="Chapter">Decides what it pays, and which cities are past it when they are founded.</param>
/// <param name="Giver">One of the advisers, whom each people has, or a traveller.</param>
internal sealed record QuestPlan(int Id, int Chapter, string Giver, string Title)
{
    public required string Text { get; init; }

    /// <summary>What the giver says when all is done.</summary>
    public string? Thanks { get; init; }

    public required Goal[] Goals { get; init; }

    /// <summary>One of the goals is enough.</summary>
    public bool IsChoice { get; init; }

    public bool IsPossible => Array.TrueForAll(Goals, goal => goal.IsPossible);

    /// <summary>What it pays besides coins and supplies.</summary>
    public Reward[] Extra { get; init; } = [];

    /// <summary>A surprise, of which the client is not told beforehand.</summary>
    public Reward? Secret { get; init; }
}
