using Tessary.Client.Engine.Ui.Dialogs.Errors;

namespace Tessary.Client.Core.Accounts.Versions;

/// <summary>Tells the player to download the newest version of the game. The button does not close the popup.</summary>
public sealed class OutdatedPopupConfiguration : ErrorPopupConfiguration
{
    [Inject] private readonly IMobileStoreUrlHandler mobileStoreUrlHandler = null!;

    public override string Title => this._("MOBILE_29|Version outdated");

    public override string Content => this._("MOBILE_29|Your version is outdated. Please download the newest version.");

    public override string ButtonText => BuildDefines.IsIOS ? this._("MOBILE_29|Visit AppStore")
        : BuildDefines.IsAmazonBuild ? this._("MOBILE_72|Visit Amazon Store")
        : BuildDefines.IsAndroid ? this._("MOBILE_29|Visit PlayStore")
        : "Download new version";

    /// <summary>
    /// Returns the popup about the outdated version. On an old operating system, returns a warning whose button opens that popup.
    /// </summary>
    public static ErrorPopupConfiguration For(IOperatingSystemDeprecationService system) =>
        system.IsDeprecated() ? new OsDeprecationVersionForceConfiguration() : new OutdatedPopupConfiguration();

    public override void ButtonOnClick() => mobileStoreUrlHandler.OpenStore();
}
