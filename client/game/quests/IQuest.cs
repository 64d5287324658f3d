namespace Tessary.Client.Game.Quests;

public interface IQuest
{
    bool IsTutorial { get; }
}
