/*
 * Writes the tutorial's state: the session flags go to the shared model, the unconfirmed finish
 * goes to the device.
 */
using Tessary.Client.Core.Accounts;

namespace Tessary.Client.Game.Tutorial;

public interface ITutorialModelSetter
{
    bool HasReceivedTutorialFinish { set; }

    bool HasRecentlyFinishedTutorial { set; }

    void SetIsTutorialCurrentlyActive(bool isActive);

    /// <summary>Remembers whether the current session begins with the tutorial.</summary>
    void CacheStateAtSessionStart();
}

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
        // Must build the same key as the data provider, from account and world, or the flag would
        // not be found again.
        set => TutorialModel.SetHasRecentlyFinishedTutorial(
            account.GetAccountName(), market.GetCurrentWorld()?.World.Id, value);
    }

    public void SetIsTutorialCurrentlyActive(bool isActive) => model.IsTutorialCurrentlyActive = isActive;

    /// <summary>
    /// Has to run before StartTutorial, because ShouldStartTutorial is false while the tutorial is
    /// active.
    /// </summary>
    public void CacheStateAtSessionStart() => model.WasTutorialActiveDuringSession = tutorial.ShouldStartTutorial;
}
