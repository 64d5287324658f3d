using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Engine.Ui.Dialogs.Windows;

namespace Tessary.Client.Game.City.BuildMenu;

public sealed class MentorAdvicePopupMediator : AbstractWindowMediator
{
    public override void Init(OpenedDialogData dialogData)
    {
        base.Init(dialogData);
        SetWindowTitle(this._("Mentor advice"));
    }

    protected override void SetupContentData(int index, AbstractContent content) => content.SetData(DialogData.DialogParams);
}
