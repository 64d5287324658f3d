/*
 * Derives the figure's place from the active point and its state, using the paths in the encounter
 * layouts. Without an active point it stands at the final encounter, or far away if there is none.
 */
using Tessary.Client.Core.Frame.Settings;

namespace Tessary.Client.Game.Spire.Map;

public interface ISpireCharacterHelper
{
    /// <summary>The place where the player's figure appears when the map is shown.</summary>
    Vector2 GetPlayerPosition();
}

public sealed class SpireCharacterHelper(ISpireDataProvider spire, ISettings settings) : ISpireCharacterHelper
{
    public Vector2 GetPlayerPosition()
    {
        if (spire.GetActiveSpirePoint() is not { } active)
            return spire.GetFinalEncounterConfig() is { Id: var last }
            ? LayoutOf(last).GetEndPosition() : SpireConstants.A_FAR_AWAY_VECTOR;
        if (active.StatePointState == SpirePointState.Rewarding)
            return LayoutOf(active.Id).GetNextToEncounterPosition();
        if (active.Id == SpireConstants.SPIRE_START_ENCOUNTER_ID)
            return LayoutOf(active.Id).GetStartingPosition();
        // A gate has no place to stand, so it is skipped: with point 8 active and a gate at 7, the
        // figure stands at the end of 6.
        var before = active.Id - 1;
        return LayoutOf(spire.GetSpireMapPointConfig(before)?.Type == SpireMapPointType.Gate ? before - 1 : before)
            .GetEndPosition();
    }

    private SpireEncounterImageData LayoutOf(int id) => settings.GetSpireEncounterImageData(spire.GetAssetId(), id);
}
