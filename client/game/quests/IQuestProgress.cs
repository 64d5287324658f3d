namespace Tessary.Client.Game.Quests;

/// <summary>One condition of a quest.</summary>
public interface IQuestProgress
{
    int Id { get; }

    string? IconType { get; }

    string? Description { get; }

    /// <summary>A tip on how the player can meet the condition; often empty.</summary>
    string? Hint { get; }

    int CurrentProgress { get; }

    int MaxProgress { get; }

    /// <summary>Whether the player has to put resources into a chest.</summary>
    bool HasPayCondition { get; }

    /// <summary>
    /// The chest's id if the player has to pay into a chest; the building's base name if the player has to build.
    /// </summary>
    string? TypeData { get; }

    void UpdateProgress(int current, int max);
}
