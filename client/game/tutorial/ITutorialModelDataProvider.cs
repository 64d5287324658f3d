namespace Tessary.Client.Game.Tutorial;

public interface ITutorialModelDataProvider
{
    bool IsTutorialCurrentlyActive { get; }

    bool HasRecentlyFinishedTutorial { get; }
}
