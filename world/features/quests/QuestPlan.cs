namespace Tessary.World.Features;

/// <summary>The content of a quest: its texts, goals and rewards. It is the same for all players.</summary>
/// <param name="Id">Saved in cities, so the id must never change.</param>
/// <param name="Chapter">
/// The chapter of the story that the quest belongs to; for other quests, the first chapter in which players get them.
/// </param>
/// <param name="Giver">The role of the character who gives the quest, such as "mentor". See <see cref="QuestGivers"/>.</param>
internal sealed record QuestPlan(int Id, int Chapter, string Giver, string Title)
{
    public required string Text { get; init; }

    /// <summary>
    /// What the quest giver says when the quest is done. If null, the character's usual words of thanks are used.
    /// </summary>
    public string? Thanks { get; init; }

    public required Goal[] Goals { get; init; }

    /// <summary>Whether the player needs to reach only one of the goals.</summary>
    public bool IsChoice { get; init; }

    public bool IsPossible => Array.TrueForAll(Goals, goal => goal.IsPossible);

    /// <summary>Rewards in addition to the usual ones.</summary>
    public Reward[] Extra { get; init; } = [];

    /// <summary>An additional reward that the client does not show.</summary>
    public Reward? Secret { get; init; }
}
