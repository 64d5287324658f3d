using System.Text.Json.Serialization;

namespace Tessary.World.Features;

/// <summary>A quest that a player has got and not finished yet.</summary>
internal sealed class QuestUnderway
{
    /// <summary>The quest's id. The city has no other quest with this id.</summary>
    public int Id { get; set; }

    /// <summary>The name of the quest's <see cref="QuestKind"/>.</summary>
    public string Of { get; set; } = "";

    /// <summary>The id of the quest's <see cref="QuestPlan"/>. It is unique only among quests of the same kind.</summary>
    public int PlanId { get; set; }

    /// <summary>The chapter on which the quest's rewards depend.</summary>
    public int Chapter { get; set; }

    /// <summary>When the quest opens, in Unix seconds. Progress does not count before that.</summary>
    public long OpensAt { get; set; }

    /// <summary>
    /// The progress that was counted for each goal. Always 0 for a goal with <see cref="Goal.CurrentProgress"/>, which calculates
    /// the progress whenever it is needed.
    /// </summary>
    public List<int> Counts { get; set; } = [];

    /// <summary>The quest's progress when the player last looked at it. -1 if the player has not seen the quest yet.</summary>
    public int Seen { get; set; } = -1;

    [JsonIgnore]
    public QuestKind Kind => QuestKind.Find(Of)!;

    [JsonIgnore]
    public QuestPlan Plan => Array.Find(Kind.Plans, plan => plan.Id == PlanId)!;

    /// <summary>The goals of the plan. Except in the story, their amounts grow with the chapter.</summary>
    [JsonIgnore]
    public Goal[] Goals => Kind is Story ? Plan.Goals : [.. Plan.Goals.Select(goal => goal.In(Chapter))];

    /// <summary>Whether this version of the game still has the quest.</summary>
    [JsonIgnore]
    public bool IsKnown => QuestKind.Find(Of)?.Plans.Any(plan => plan.Id == PlanId) ?? false;
}
