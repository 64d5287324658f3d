using Tessary.Client.Game.Resources;

namespace Tessary.Client.Game.Spire.Negotiation;

public interface ICurrentDiplomacySelectionsManipulator
{
    int ActiveFrameIndex { set; }

    /// <param name="optionSlotIndex">The place among the goods that the encounter allows.</param>
    void SelectResource(int frameIndex, int optionSlotIndex);

    /// <summary>Tells nobody.</summary>
    void ClearSelections();

    void SelectJoker(int frameIndex, Resource jokerResource);
}
