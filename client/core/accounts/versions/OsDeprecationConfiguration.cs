using Tessary.Client.Engine.Ui.Dialogs.Errors;

namespace Tessary.Client.Core.Accounts.Versions;

/// <summary>Warns that the operating system will soon be too old for the game.</summary>
public class OsDeprecationConfiguration : ErrorPopupConfiguration
{
    public override string Title => this._("Attention");

    public override string Content => BuildDefines.IsIOS ? Warning("iOS", "iOS", "12")
        : BuildDefines.IsAmazonBuild ? Warning("Amazon", "FireOS", "5")
        : BuildDefines.IsAndroid ? Warning("Android", "Android", "5.1")
        : "";

    public override string ButtonText => this._("Acknowledge");

    // The translation is looked up by the whole sentence, with all names and versions filled in.
    private string Warning(string edition, string system, string version) => this._(
        $"Starting May 01 2023, Tessary's {edition} version will only be playable on devices using {system} {version} or higher. "
        + $"Please update your device's {system} version to continue playing. "
        + "Alternatively, you can play via our browser version.");
}
