namespace Tessary.Client.Game.WorldMap.Encounters;

public abstract class AbstractEncounterButton : SceneObjectWithSignalSubscriber
{
    [Wired] private readonly Button button = null!;

    /// <summary>Only an encounter that is not solved takes clicks.</summary>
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
