namespace Tessary.Client.Game.Tutorial;

public interface ITutorialModelSetter
{
    bool HasReceivedTutorialFinish { set; }

    bool HasRecentlyFinishedTutorial { set; }

    void SetIsTutorialCurrentlyActive(bool isActive);

    /// <summary>Remembers whether this run of the program began with a tutorial to play.</summary>
    void CacheStateAtSessionStart();
}
