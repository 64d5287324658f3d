using Tessary.Client.Engine.Ui.Dialogs.Errors;

namespace Tessary.Client.Core.Accounts.Versions;

/// <summary>Warns that the operating system will soon be too old for the game.</summary>
public class OsDeprecationConfiguration : ErrorPopupConfiguration
{
    public override string Title => this._("Attention");
}
