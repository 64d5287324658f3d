namespace Tessary.Client.Game.Tutorial;

public interface ITutorialModelDataProvider
{
    bool ShouldStartTutorial { get; }

    bool ShouldResendTutorialFinished { get; }

    bool HasReceivedTutorialFinish { get; }

    bool IsTutorialCurrentlyActive { get; }

    bool HasRecentlyFinishedTutorial { get; }
}
