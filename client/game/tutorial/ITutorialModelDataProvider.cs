/*
 * Answers whether the tutorial should start, is running or has finished, and whether its finish
 * must be sent to the server again.
 */
namespace Tessary.Client.Game.Tutorial;

public interface ITutorialModelDataProvider
{
    bool ShouldStartTutorial { get; }

    bool ShouldResendTutorialFinished { get; }

    bool HasReceivedTutorialFinish { get; }

    bool IsTutorialCurrentlyActive { get; }

    bool HasRecentlyFinishedTutorial { get; }

    /// <summary>At any time since the program started.</summary>
    bool WasTutorialActiveDuringSession { get; }
}
