/*
 * Answers whether the tutorial is due, running or awaiting confirmation, by combining the quests,
 * the in-memory model and a flag saved on the device. The same answers are offered to other code
 * through IScriptedPlay.
 */
using Tessary.Client.Core.Accounts;
using Tessary.Client.Game.Quests;

namespace Tessary.Client.Game.Tutorial;

public interface ITutorialModelDataProvider
{
    bool ShouldStartTutorial { get; }

    bool ShouldResendTutorialFinished { get; }

    bool HasReceivedTutorialFinish { get; }

    bool IsTutorialCurrentlyActive { get; }

    bool HasRecentlyFinishedTutorial { get; }

    /// <summary>Whether the current session began with the tutorial.</summary>
    bool WasTutorialActiveDuringSession { get; }
}

public sealed class TutorialModelDataProvider(
    IAccountModelDataProvider account, IMarketModelDataProvider market, TutorialModel model, IQuestModelDataProvider quests)
    : ITutorialModelDataProvider, IScriptedPlay
{
    /// <summary>
    /// With the tutorial quest present, the saved flag decides between resending and starting, so
    /// this and ShouldStartTutorial are never both true.
    /// </summary>
    public bool ShouldResendTutorialFinished => quests.HasTutorialQuest() && HasRecentlyFinishedTutorial;

    public bool ShouldStartTutorial =>
        quests.HasTutorialQuest() && !HasRecentlyFinishedTutorial && !model.IsTutorialCurrentlyActive;

    public bool WasTutorialActiveDuringSession => model.WasTutorialActiveDuringSession;

    public bool HasReceivedTutorialFinish => model.HasReceivedTutorialFinish;

    /// <summary>
    /// The flag belongs to one account and world. Without a current world the id is null, and the
    /// key simply ends after the account name's underscore.
    /// </summary>
    public bool HasRecentlyFinishedTutorial => TutorialModel.GetHasRecentlyFinishedTutorial(
        account.GetAccountName(), market.GetCurrentWorld()?.World.Id);

    public bool IsTutorialCurrentlyActive => model.IsTutorialCurrentlyActive;

    bool IScriptedPlay.IsActive => IsTutorialCurrentlyActive;

    bool IScriptedPlay.IsFinished => HasRecentlyFinishedTutorial;

    bool IScriptedPlay.WasActive => WasTutorialActiveDuringSession;
}
