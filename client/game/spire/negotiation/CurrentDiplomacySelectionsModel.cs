using Tessary.Client.Game.Resources;
using Tessary.Client.Game.WorldMap.Encounters;

namespace Tessary.Client.Game.Spire.Negotiation;

/// <summary>The good that the player will offer to one spirit in this turn.</summary>
public interface IDiplomacySelection
{
    int FrameIndex { get; }

    Resource SelectedResource { get; }
}

public sealed record DiplomacySelection(int FrameIndex, Resource SelectedResource) : IDiplomacySelection;

/// <summary>The goods that the player has chosen for the current turn, and whether the player has enough of them.</summary>
public interface ICurrentDiplomacySelectionsDataProvider
{
    /// <summary>The index of the spirit for which the player is choosing a good.</summary>
    int ActiveFrameIndex { get; }

    /// <summary>The goods chosen so far, one for each spirit. They are not sorted by spirit.</summary>
    IReadOnlyList<IDiplomacySelection> GetWholeSelection();

    IDiplomacySelection? GetSelection(int frameIndex);

    /// <summary>The index of the first spirit that still needs a good, or -1 if there is none.</summary>
    int NextFrameIndex();

    bool HasSelectedAll();

    /// <summary>Whether the player has enough of the chosen good for all spirits that get it.</summary>
    bool HasEnoughResources(int frameIndex);

    bool HasEnoughResources();

    ResourceCollection GetRequiredResources();

    /// <summary>False if the player has already chosen or used the joker in this negotiation.</summary>
    bool CanUseJoker();
}

public interface ICurrentDiplomacySelectionsManipulator
{
    int ActiveFrameIndex { set; }

    /// <param name="optionSlotIndex">The index of the good in the encounter's list of allowed goods.</param>
    void SelectResource(int frameIndex, int optionSlotIndex);

    /// <summary>Fires no signal.</summary>
    void ClearSelections();

    void SelectJoker(int frameIndex, Resource jokerResource);
}

public sealed class CurrentDiplomacySelectionsModel(
    IDiplomacyDataProvider diplomacy, IEncountersModelDataProvider encounters, IResourceModelDataProvider resources,
    ActiveFrameChangedSignal.Trigger activeFrameChanged, SelectedDiplomacyOptionSignal.Trigger optionSelected)
    : InvalidatableModel, ICurrentDiplomacySelectionsDataProvider, ICurrentDiplomacySelectionsManipulator
{
    private readonly List<IDiplomacySelection> selections = [];

    public int ActiveFrameIndex
    {
        get;
        set
        {
            field = value;
            activeFrameChanged.Fire();
        }
    }

    public IReadOnlyList<IDiplomacySelection> GetWholeSelection() => selections;

    public IDiplomacySelection? GetSelection(int frameIndex) => selections.Find(selection => selection.FrameIndex == frameIndex);

    public int NextFrameIndex()
    {
        if (diplomacy.CurrentSpireDiplomacyData is not { State: DiplomacyState.InProgress })
            return DiplomacyConstants.NO_SELECTED_FRAME_INDEX;
        for (var index = DiplomacyConstants.FIRST_FRAME_INDEX; index < DiplomacyConstants.MAX_FRAME_AMOUNT; index++)
        {
            if (GetSelection(index) is null && !diplomacy.HasFrameBeenGuessedCorrectly(index))
                return index;
        }

        return DiplomacyConstants.NO_SELECTED_FRAME_INDEX;
    }

    public bool HasSelectedAll() => NextFrameIndex() == DiplomacyConstants.NO_SELECTED_FRAME_INDEX;

    public bool HasEnoughResources(int frameIndex) => GetSelection(frameIndex)?.SelectedResource.Type is not { } type
        || resources.HasEnoughResourceFor(type, GetRequiredResources().GetValueFor(type));

    public bool HasEnoughResources() => resources.HasEnoughResourcesFor(GetRequiredResources());

    public ResourceCollection GetRequiredResources()
    {
        var total = new MutableResourceCollection();
        selections.ForEach(selection => total.AddResource(selection.SelectedResource));
        return total;
    }

    public bool CanUseJoker() => !diplomacy.HasUsedJoker()
        && !selections.Exists(static selection => selection.SelectedResource.Type == ResourceType.SPIRE_DIPLOMACY_JOKER);

    public void SelectResource(int frameIndex, int optionSlotIndex)
    {
        if (encounters.SpireEncounter?.DiplomacyCostOptions.Values.ElementAtOrDefault(optionSlotIndex) is { } option)
            Select(new DiplomacySelection(frameIndex, option));
    }

    public void SelectJoker(int frameIndex, Resource jokerResource) => Select(new DiplomacySelection(frameIndex, jokerResource));

    public void ClearSelections() => selections.Clear();

    public override void Invalidate() => ClearSelections();

    private void Select(DiplomacySelection chosen)
    {
        var place = selections.FindIndex(selection => selection.FrameIndex == chosen.FrameIndex);
        if (place < 0)
            selections.Add(chosen);
        else
            selections[place] = chosen;
        optionSelected.Fire();
    }
}
