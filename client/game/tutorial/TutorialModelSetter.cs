using Tessary.Client.Core.Accounts;

namespace Tessary.Client.Game.Tutorial;

public sealed class TutorialModelSetter(
    IAccountModelDataProvider account, IMarketModelDataProvider market, TutorialModel model, ITutorialModelDataProvider tutorial)
    : ITutorialModelSetter
{
    public bool HasReceivedTutorialFinish
    {
        set => model.HasReceivedTutorialFinish = value;
    }

    public bool HasRecentlyFinishedTutorial
    {
        set => TutorialModel.SetHasRecentlyFinishedTutorial(
            account.GetAccountName(), market.GetCurrentWorld()?.World.Id, value);
    }

    public void SetIsTutorialCurrentlyActive(bool isActive) => model.IsTutorialCurrentlyActive = isActive;

    public void CacheStateAtSessionStart() => model.WasTutorialActiveDuringSession = tutorial.ShouldStartTutorial;
}
