using Tessary.Client.Core.Accounts;
using Tessary.Client.Game.Quests;

namespace Tessary.Client.Game.Tutorial;

public sealed class TutorialModelDataProvider(
    IAccountModelDataProvider account, IMarketModelDataProvider market, TutorialModel model, IQuestModelDataProvider quests)
    : ITutorialModelDataProvider
{
    public bool ShouldResendTutorialFinished => quests.HasTutorialQuest() && HasRecentlyFinishedTutorial;

    public bool ShouldStartTutorial =>
        quests.HasTutorialQuest() && !HasRecentlyFinishedTutorial && !model.IsTutorialCurrentlyActive;

    public bool WasTutorialActiveDuringSession => model.WasTutorialActiveDuringSession;

    public bool HasReceivedTutorialFinish => model.HasReceivedTutorialFinish;

    public bool HasRecentlyFinishedTutorial => TutorialModel.GetHasRecentlyFinishedTutorial(
        account.GetAccountName(), market.GetCurrentWorld()?.World.Id);

    public bool IsTutorialCurrentlyActive => model.IsTutorialCurrentlyActive;
}
