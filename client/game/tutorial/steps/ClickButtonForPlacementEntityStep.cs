/*
 * Holds the preview of a new building at one position while the base class waits for a click on
 * the button with the given key. HoldInPlace runs both before and during the player's turn, so a
 * moved preview returns to its place.
 */
using Tessary.Client.Game.Buildings.Entities;
using Tessary.Client.Game.City.Grid;
using Tessary.Client.Game.City.Interactions.Placing;

namespace Tessary.Client.Game.Tutorial.Steps;

/// <summary>The player confirms the position of a new building. The tutorial has already chosen the position.</summary>
public sealed class ClickButtonForPlacementEntityStep(TutorialHelpers helpers, string key, GridPosition position)
    : ClickButtonStep(helpers, key)
{
    private ICityEntity? shown;

    /// <summary>
    /// Without a preview the position is null, so the step is not ready.
    /// </summary>
    protected override bool IsReady => Preview?.Position == position && base.IsReady;

    private CityMapInteractionCreateEntity? Placing => Helpers.Interaction as CityMapInteractionCreateEntity;

    private ICityEntity? Preview => Placing?.PlacementEntity;

    protected override void WhileWaitingForConditions() => HoldInPlace();

    protected override void WhileWaitingForPlayer() => HoldInPlace();

    private void HoldInPlace()
    {
        if (Preview is not { } preview)
            return;
        if (preview.Position != position)
            Placing!.MovePlacementEntityToPosition(position);
        // Moves the view only once for each preview, not on every call.
        if (shown == preview)
            return;
        shown = preview;
        // Aims at the centre of the building: position (4, 5) with width 2 and length 3 gives (5,
        // 6.5).
        Helpers.ShowInCity(position.ToVector() + new Vector2(preview.Width, preview.Length) / 2, TutorialConsts.BelowSpeech);
    }
}
