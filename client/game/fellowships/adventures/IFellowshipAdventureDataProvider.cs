using Tessary.Client.Game.Quests;

namespace Tessary.Client.Game.Fellowships.Adventures;

[Unbuilt]
public interface IFellowshipAdventureDataProvider
{
    bool IsActive();

    bool IsFellowshipAdventureQuest(IQuest quest);

    /// <summary>Whether the player has any quest of an adventure.</summary>
    bool AreFellowshipAdventureQuestsRunning();

    /// <summary>The names of those who helped in the current stage; none until the server has told.</summary>
    IReadOnlyList<string>? GetContributors();

    IReadOnlyList<string>? GetNonContributors();
}
