namespace Tessary.Client.Game.Quests;

public interface IQuestProgress
{
    int Id { get; }

    string? IconType { get; }
}
