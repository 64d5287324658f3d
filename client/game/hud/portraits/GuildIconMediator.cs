using Tessary.Client.Core.Frame.Settings;
using Tessary.Client.Engine.Ui;
using Tessary.Client.Game.Fellowships;
using Tessary.Client.Game.Fellowships.Banners;
using Tessary.Client.Game.Hud.Indicators;
using Tessary.Client.Game.Hud.Tooltips;
using Tessary.Client.Game.Research.Features;
using Tessary.Client.Game.Social.Players;
using Tessary.Client.Game.WorldMap.Visiting;

namespace Tessary.Client.Game.Hud.Portraits;

/// <summary>Shows the banner of the player's fellowship. Players without a fellowship see a button for finding one.</summary>
public sealed class GuildIconMediator : SceneObjectWithSignalSubscriber
{
    [Wired] private readonly GuildBannerMediator guildBannerMediator = null!;
    [Wired] private readonly Button noGuildImage = null!;
    [Wired] private readonly IndicatorMediator indicatorMediator = null!;
    [Wired] private readonly DesaturateShaderGroup noGuildDesaturateShader = null!;
    [Wired] private readonly TextTooltip textTooltip = null!;

    [Inject] private readonly IOwnGuildDataProvider ownGuild = null!;
    [Inject] private readonly IVisitedPlayersCityDataProvider visitedCity = null!;
    [Inject] private readonly IGameStateModelDataProvider gameState = null!;
    [Inject] private readonly IFeatureModelDataProvider features = null!;
    [Inject] private readonly ISettings settings = null!;
    [Inject] private readonly OpenGuildWindowCommand openGuildWindow = null!;
    [Inject] private readonly ClearIndicatorCommand clearIndicator = null!;

    /// <summary>During a visit, the fellowship of the visited player. Otherwise, the player's own fellowship.</summary>
    private IGuildInfo? DisplayedGuild => gameState.CurrentGameStateId == GameStateId.Visiting
        ? visitedCity.GetVisitedCity()?.Player.GuildInfo
        : ownGuild.GetUsersGuild();

    protected override void OnStart()
    {
        noGuildImage.Clicked += () =>
        {
            if (features.IsFeatureUnlocked(FeatureId.FELLOWSHIP))
                OpenWindow();
            else
                textTooltip.ShowTooltip(this._("GUILDS|Unlock Fellowships in the research tree"));
        };
        Refresh();
    }

    [Inject]
    private void Initialize(
        OwnGuildChangedSignal guildChanged, FeaturesUpdatedSignal featuresUpdated, GameStateChangedSignal stateChanged,
        VisitedPlayersCityDataChangedSignal visitedCityChanged)
    {
        Subscribe(stateChanged, _ => Refresh());
        Subscribe(visitedCityChanged, Refresh);
        Subscribe(guildChanged, Refresh);
        Subscribe(featuresUpdated, Refresh);
    }

    private void Refresh()
    {
        var isVisiting = gameState.CurrentGameStateId == GameStateId.Visiting;
        if (isVisiting && visitedCity.GetVisitedCity() is null)
        {
            ErrorTracking.Log("VisitedPlayerGuildIconMediator tried to access visitedCity info while it was null!");
            return;
        }

        // During a visit, the icon does not lead to the requests that the badge announces.
        indicatorMediator.Init(isVisiting ? null : IndicatorId.GUILDS, IndicatorType.SYMBOL);
        var guild = DisplayedGuild;
        Node.SetActive(isVisiting ? guild is not null : features.IsFeatureUnlocked(FeatureId.NEIGHBOURHOOD));
        guildBannerMediator.Node.SetActive(guild is not null);
        noGuildImage.Node.SetActive(guild is null);
        noGuildDesaturateShader.Desaturate(!features.IsFeatureUnlocked(FeatureId.FELLOWSHIP));
        if (guild is not null)
            guildBannerMediator.SetGuildBanner(guild.Banner, settings, OpenWindow);
    }

    private void OpenWindow()
    {
        var guild = DisplayedGuild;
        openGuildWindow.Execute(guild);

        // The window of another fellowship does not show the news that the badge announces.
        if (guild is null || ownGuild.IsOwnGuild(guild.Id))
            clearIndicator.Execute(IndicatorId.GUILDS);
    }
}
