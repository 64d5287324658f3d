using System.Text.Json.Serialization;

namespace Tessary.World.Features;

/// <summary>A quest that a player has.</summary>
internal sealed class QuestUnderway
{
    /// <summary>The quest's id. A city never uses the same id for two quests.</summary>
    public int Id { get; set; }

    /// <summary>The name of its kind.</summary>
    public string Of { get; set; } = "";

    /// <summary>The id of the quest's plan among the plans of its kind.</summary>
    public int PlanId { get; set; }

    /// <summary>The chapter in which the quest began. It decides what the quest asks for and pays.</summary>
    public int Chapter { get; set; }

    /// <summary>When the player can start on it.</summary>
    public long OpensAt { get; set; }

    /// <summary>What has been done towards each goal.</summary>
    public List<int> Counts { get; set; } = [];

    /// <summary>The progress that the player has looked at; -1 while the quest is new.</summary>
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
