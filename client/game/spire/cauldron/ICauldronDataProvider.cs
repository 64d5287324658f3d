using Tessary.Client.Game.Quests.Givers;

namespace Tessary.Client.Game.Spire.Cauldron;

public interface ICauldronDataProvider
{
    IQuestGiver? GetCauldronQuestGiver();
}
