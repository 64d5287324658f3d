/*
 * Connects six buttons to their targets once the content is injected. The support button executes
 * a command that shows the support view, while the others open an address through WebviewUtil. The
 * wiki and Discord addresses depend on the selected market, and the remaining three come from the
 * settings model.
 */
using Tessary.Client.Core.Accounts;
using Tessary.Client.Engine.Ui.Dialogs.Windows;
using Tessary.Client.Game.Services.Support;

namespace Tessary.Client.Game.Hud.Settings;

/// <summary>Leads to the help and community pages, which open in the browser.</summary>
public sealed class SettingsSocialContent : AbstractContent
{
    [Wired]
    private readonly Button support = null!, wiki = null!, discord = null!, facebook = null!, instagram = null!, youtube = null!;

    protected override void SetupUI() => SetWindowTitle(this._("Social Settings"));

    [Inject]
    private void Initialize(
        IMarketModelDataProvider markets, ISettingsModelDataProvider settings, SupportViewShowCommand showSupport)
    {
        support.Clicked += showSupport.Execute;
        // The market is read at the click and not when the handler is added, so the button follows
        // a market that was selected in between.
        wiki.Clicked += () => WebviewUtil.OpenUrlExternal(markets.GetSelectedMarket().WikiUri);
        discord.Clicked += () => WebviewUtil.OpenUrlExternal(markets.GetSelectedMarket().DiscordUri);
        facebook.Clicked += () => WebviewUtil.OpenUrlExternal(settings.GetFacebookUrl());
        instagram.Clicked += () => WebviewUtil.OpenUrlExternal(settings.GetInstagramUrl());
        youtube.Clicked += () => WebviewUtil.OpenUrlExternal(settings.GetYoutubeUrl());
    }
}
