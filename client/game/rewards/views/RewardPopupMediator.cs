/*
 * Sets the popup's window title, with a default if the screen info has none. DialogParams must be
 * an IRewardScreenInfo, or Init throws.
 */
using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Engine.Ui.Dialogs.Windows;
using Tessary.Client.Game.Rewards.Screens;

namespace Tessary.Client.Game.Rewards.Views;

public sealed class RewardPopupMediator : AbstractWindowMediator
{
    public override void Init(OpenedDialogData dialogData)
    {
        base.Init(dialogData);
        SetWindowTitle(((IRewardScreenInfo)dialogData.DialogParams!).CustomTitle ?? this._("Congratulations!"));
    }
}
