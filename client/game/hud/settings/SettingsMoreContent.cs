/*
 * Fills the window with a promotion template and reports it: SetupUI looks up the soft reference,
 * instantiates the template under the content's node and then executes the tracking command.
 */
using Tessary.Client.Core.Content.Assets;
using Tessary.Client.Core.Phones.CrossPromotion;
using Tessary.Client.Engine.Ui.Dialogs.Windows;

namespace Tessary.Client.Game.Hud.Settings;

/// <summary>Advertises other games. The advertisement is part of an asset bundle that is downloaded.</summary>
public sealed class SettingsMoreContent : AbstractContent
{
    [Wired]
    private readonly AssetBundleTemplateSoftReference promotion = new();

    [Inject] private readonly IAllAssetsProvider assets = null!;
    [Inject] private readonly TrackCrossSellCommand trackCrossSell = null!;

    protected override void SetupUI()
    {
        SetWindowTitle(this._("Settings|More"));
        // If the asset is not available, only the title is set and nothing is tracked.
        if (assets.GetAssetFromSoftReference<Template>(promotion) is not { } template)
            return;
        Container.Instantiate(template, Node);
        trackCrossSell.Execute();
    }
}
