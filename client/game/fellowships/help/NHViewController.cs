using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Game.City.Views.Blimps;
using Tessary.Client.Game.Fellowships.Neighbours;
using Tessary.Client.Game.Model.Resources.Infos;

namespace Tessary.Client.Game.Fellowships.Help;

/// <summary>Opens the window with another's buildings, closes it after the help, and shows what that has earned.</summary>
public sealed class NHViewController : SignalSubscriber
{
    private const int LABEL_ORDER = 6000;

    private readonly INHModelDataProvider model;
    private readonly OpenDialogCommand openDialog;
    private readonly CloseDialogCommand closeDialog;
    private readonly NHDialogOpeningSignal.Trigger opening;
    private readonly ShowResourcesBlimpCommand showLabel;
    private readonly IResourceInfoFactory resourceInfos;
    private OpenedDialogData? window;

    public NHViewController(
        INHModelDataProvider model, NHModelChangedSignal changed, NHWasGivenSignal wasGiven, OpenDialogCommand openDialog,
        CloseDialogCommand closeDialog, NHDialogOpeningSignal.Trigger opening, ShowResourcesBlimpCommand showLabel,
        IResourceInfoFactory resourceInfos)
    {
        (this.model, this.openDialog, this.closeDialog) = (model, openDialog, closeDialog);
        (this.opening, this.showLabel, this.resourceInfos) = (opening, showLabel, resourceInfos);
        Subscribe(changed, FollowModel);
        Subscribe(wasGiven, ShowReward);
    }

    private void FollowModel()
    {
        if (model.ActiveOtherPlayerNHPlayerId is not { } playerId)
        {
            if (window is not null)
                closeDialog.Execute(window);
            window = null;
        }
        else if (model.GetOtherPlayerNHModel(playerId) is { } other)
        {
            opening.Fire(playerId);
            openDialog.Execute(DialogConstants.GiveNeighbourlyHelp, other, callback: opened => window = opened);
        }
    }

    private void ShowReward(int playerId)
    {
        if (model.GetOtherPlayerNHModel(playerId) is { } other)
            showLabel.Execute(new ScreenSpaceResourcesBlimp(
                Vector2.Zero, resourceInfos.CreateResourceInfoListForResources(other.Rewards), LABEL_ORDER, true));
    }
}
