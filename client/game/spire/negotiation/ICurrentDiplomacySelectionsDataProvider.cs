using Tessary.Client.Game.Resources;

namespace Tessary.Client.Game.Spire.Negotiation;

/// <summary>What the player has chosen for the present turn, and whether that can be offered.</summary>
public interface ICurrentDiplomacySelectionsDataProvider
{
    /// <summary>The spirit that the player is choosing for.</summary>
    int ActiveFrameIndex { get; }

    /// <summary>In the order in which the spirits got a choice.</summary>
    IReadOnlyList<IDiplomacySelection> GetWholeSelection();

    IDiplomacySelection? GetSelection(int frameIndex);

    /// <summary>The first spirit that still needs a choice, or <see cref="DiplomacyConstants.NO_SELECTED_FRAME_INDEX"/>.</summary>
    int NextFrameIndex();

    bool HasSelectedAll();

    /// <summary>Whether the stores hold all that was chosen of this spirit's good.</summary>
    bool HasEnoughResources(int frameIndex);

    bool HasEnoughResources();

    ResourceCollection GetRequiredResources();

    /// <summary>Once in a negotiation.</summary>
    bool CanUseJoker();
}
