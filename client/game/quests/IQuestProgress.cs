namespace Tessary.Client.Game.Quests;

/// <summary>One condition of a quest.</summary>
public interface IQuestProgress
{
    int Id { get; }

    string? IconType { get; }

    string? Description { get; }

    /// <summary>How the player can meet it; often empty.</summary>
    string? Hint { get; }

    int CurrentProgress { get; }

    int MaxProgress { get; }

    /// <summary>It is met by paying into an event's chest.</summary>
    bool HasPayCondition { get; }

    /// <summary>For a condition to pay, the chest's id; for one to build, the building's base name.</summary>
    string? TypeData { get; }

    void UpdateProgress(int current, int max);
}
