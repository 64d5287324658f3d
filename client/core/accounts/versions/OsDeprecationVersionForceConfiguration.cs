using Tessary.Client.Engine.Ui.Dialogs;

namespace Tessary.Client.Core.Accounts.Versions;

/// <summary>Warns that the operating system is too old for the update that the player has to install.</summary>
public sealed class OsDeprecationVersionForceConfiguration : OsDeprecationConfiguration
{
    [Inject] private readonly OpenDialogCommand openDialogCommand = null!;

    public override void ButtonOnClick() =>
        openDialogCommand.Execute(DialogConstants.GenericErrorPopup, new OutdatedPopupConfiguration());
}
