namespace Tessary.Client.Game.WorldMap.Encounters;

public abstract class AbstractEncounterButton : SceneObjectWithSignalSubscriber
{
    [Wired] private readonly Button button = null!;

    /// <summary>Shows an encounter. The player can click the button only if the encounter has not been cleared yet.</summary>
    public void Show(IEncounter encounter, Action<IEncounter> onClick)
    {
        button.RemoveAllListeners();
        if (!encounter.IsSolved)
            button.Clicked += () => onClick(encounter);
        button.Interactable = !encounter.IsSolved;
        UpdateData(encounter);
    }

    protected abstract void UpdateData(IEncounter encounter);
}
