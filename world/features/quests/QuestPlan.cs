namespace Tessary.World.Features;

/// <summary>A quest as it was written.</summary>
/// <param name="Id">Saved in cities, so it must never change. The gaps between the ids leave room for more quests.</param>
/// <param name="Chapter">For a quest of the story: what it pays depends on this chapter, and cities that are founded in a later
/// chapter skip it. For an errand: the first chapter in which it is given.</param>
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

    /// <summary>What the quest pays besides its usual reward.</summary>
    public Reward[] Extra { get; init; } = [];

    /// <summary>A surprise, of which the client is not told beforehand.</summary>
    public Reward? Secret { get; init; }
}
