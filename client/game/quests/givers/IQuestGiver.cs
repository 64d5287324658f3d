namespace Tessary.Client.Game.Quests.Givers;

/// <summary>A character who hands out quests.</summary>
public interface IQuestGiver
{
    string Id { get; }

    /// <summary>As players read it.</summary>
    string Name { get; }
}
