using Tessary.Client.Core.Frame.Settings;
using Tessary.Client.Engine.Ui;
using Tessary.Client.Game.Fellowships;
using Tessary.Client.Game.Fellowships.Banners;
using Tessary.Client.Game.Hud.Indicators;
using Tessary.Client.Game.Hud.Tooltips;
using Tessary.Client.Game.Model.Features;

namespace Tessary.Client.Game.Hud.Players;

/// <summary>The banner of the player's fellowship or, without one, the way there.</summary>
public sealed class GuildIconMediator : SceneObjectWithSignalSubscriber
{
    [Wired] private readonly GuildBannerMediator guildBannerMediator = null!;
    [Wired] private readonly Button noGuildImage = null!;
    [Wired] private readonly IndicatorMediator indicatorMediator = null!;
    [Wired] private readonly DesaturateShaderGroup noGuildDesaturateShader = null!;
    [Wired] private readonly TextTooltip textTooltip = null!;

    [Inject] private readonly IOwnGuildDataProvider ownGuild = null!;
    [Inject] private readonly IFeatureModelDataProvider features = null!;
    [Inject] private readonly ISettings settings = null!;
    [Inject] private readonly OpenGuildWindowCommand openGuildWindow = null!;
    [Inject] private readonly ClearIndicatorCommand clearIndicator = null!;

    protected override void OnStart()
    {
        noGuildImage.Clicked += () =>
        {
            if (features.IsFeatureUnlocked(FeatureId.FELLOWSHIP))
                OpenWindow();
            else
                textTooltip.ShowTooltip(this._("GUILDS|Unlock Fellowships in the research tree"));
        };
        indicatorMediator.Init(IndicatorId.GUILDS, IndicatorType.SYMBOL);
        Refresh();
    }

    [Inject]
    private void Initialize(OwnGuildChangedSignal guildChanged, FeaturesUpdatedSignal featuresUpdated)
    {
        Subscribe(guildChanged, Refresh);
        Subscribe(featuresUpdated, Refresh);
    }

    private void Refresh()
    {
        var guild = ownGuild.GetUsersGuild();
        Node.SetActive(features.IsFeatureUnlocked(FeatureId.NEIGHBOURHOOD));
        guildBannerMediator.Node.SetActive(guild is not null);
        noGuildImage.Node.SetActive(guild is null);
        noGuildDesaturateShader.Desaturate(!features.IsFeatureUnlocked(FeatureId.FELLOWSHIP));
        if (guild is not null)
            guildBannerMediator.SetGuildBanner(guild.Banner, settings, OpenWindow);
    }

    private void OpenWindow()
    {
        openGuildWindow.Execute(ownGuild.GetUsersGuild());
        clearIndicator.Execute(IndicatorId.GUILDS);
    }
}
