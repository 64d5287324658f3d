using Tessary.Client.Game.Quests.Givers;

namespace Tessary.Client.Game.Spire.Cauldron;

[Unbuilt]
public interface ICauldronDataProvider
{
    IQuestGiver? GetCauldronQuestGiver();
}
