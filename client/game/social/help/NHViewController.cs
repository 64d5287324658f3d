/*
 * Reacts to two signals. FollowModel keeps the window in step with the active player id: it opens
 * once that player has a model and closes when the id becomes null. ShowReward puts a label with
 * the gains on the screen or the world map after help was given. It depends on NHController
 * removing the model only after firing the signal.
 */
using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Game.City.Views.Blimps;
using Tessary.Client.Game.Resources;
using Tessary.Client.Game.Resources.Infos;
using Tessary.Client.Game.WorldMap;
using Tessary.Client.Game.WorldMap.Provinces;

namespace Tessary.Client.Game.Social.Help;

/// <summary>Opens the window for helping another player, closes it after the help, and shows the reward.</summary>
public sealed class NHViewController : SignalSubscriber
{
    private const int LabelOrder = 6000;
    private const float BLIMP_Y_OFFSET = 0.2f;

    private readonly INHModelDataProvider model;
    private readonly OpenDialogCommand openDialog;
    private readonly CloseDialogCommand closeDialog;
    private readonly NHDialogOpeningSignal.Trigger opening;
    private readonly ShowResourcesBlimpCommand showLabel;
    private readonly IResourceInfoFactory resourceInfos;
    private readonly IGameStateModelDataProvider gameStates;
    private readonly IWorldMapDataProvider worldMap;
    private readonly IResourceModelDataProvider resources;
    /// <summary>
    /// Set by the open callback and kept so that the same window can be closed later; null while
    /// there is none to close.
    /// </summary>
    private OpenedDialogData? window;

    public NHViewController(
        INHModelDataProvider model, NHModelChangedSignal changed, NHWasGivenSignal wasGiven, OpenDialogCommand openDialog,
        CloseDialogCommand closeDialog, NHDialogOpeningSignal.Trigger opening, ShowResourcesBlimpCommand showLabel,
        IResourceInfoFactory resourceInfos, IGameStateModelDataProvider gameStates, IWorldMapDataProvider worldMap,
        IResourceModelDataProvider resources)
    {
        this.model = model;
        this.openDialog = openDialog;
        this.closeDialog = closeDialog;
        this.opening = opening;
        this.showLabel = showLabel;
        this.resourceInfos = resourceInfos;
        this.gameStates = gameStates;
        this.worldMap = worldMap;
        this.resources = resources;
        Subscribe(changed, FollowModel);
        Subscribe(wasGiven, ShowReward);
    }

    private void FollowModel()
    {
        // Runs on each change of the model. A null id comes from given help or from Invalidate,
        // and either one closes the window.
        if (model.ActiveOtherPlayerNHPlayerId is not { } playerId)
        {
            if (window is not null)
                closeDialog.Execute(window);
            window = null;
        }
        else if (model.GetOtherPlayerNHModel(playerId) is { } other)
        {
            // Fired before the dialog is requested, so subscribers hear of it first. If the id is
            // set but its model is still missing, neither step runs; adding the model fires the
            // signal again and leads here. The backend's reply fires a different signal and so
            // does not open the window twice.
            opening.Fire(playerId);
            openDialog.Execute(DialogConstants.GiveNeighbourlyHelp, other, callback: opened => window = opened);
        }
    }

    private void ShowReward(int playerId)
    {
        if (model.GetOtherPlayerNHModel(playerId) is not { } other)
        {
            Log.Warning($"Wanted to show blimp but the NH information for player id: {playerId} was already removed");
            return;
        }

        // Shows the amounts left after the storage cap, not the full rewards, so the label does
        // not promise more than the player gets.
        List<IResourceInfo> gains =
            [.. resourceInfos.CreateResourceInfoListForResources(resources.GetActualResourcesAfterCap(other.Rewards))];
        // Experience is added as it is, without the cap, and a zero gets no entry.
        if (other.FellowshipXPReward != 0)
            gains.Add(resourceInfos.CreateForFellowshipXp(other.FellowshipXPReward, Color.Black));
        // The city views use a fixed screen position. On the world map the label sits at the
        // helped player's province, with 0.2 added to its y coordinate. In other game states, or
        // if the province is not found, no label appears.
        if (gameStates.CurrentGameStateId is GameStateId.City or GameStateId.Visiting)
            showLabel.Execute(new ScreenSpaceResourcesBlimp(Vector2.Zero, gains, LabelOrder, true));
        else if (gameStates.CurrentGameStateId == GameStateId.WorldMap && worldMap.GetPlayerProvince(playerId) is { } province)
            showLabel.Execute(new WorldSpaceResourcesBlimp(
                HexGridUtils.GetCellCoordinatesAt(province.CellPosition) + new Vector2(0, BLIMP_Y_OFFSET), gains));
    }
}
