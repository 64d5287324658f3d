using Tessary.Api.Json;
using Tessary.Api.Records;
using Tessary.Client.Core.Communication.Http;
using Tessary.Client.Game.City.Seasons;

namespace Tessary.Client.Core.Frame.Entry;

/// <summary>The only thing in the first scene: goes on to the main scene, by way of the upgrade if one is due.</summary>
public sealed class EntryPoint : Component
{
    /// <summary>
    /// Starts the client on the current stage, with its next frame. Until it has a screen of its own, the first loading screen's
    /// picture shows.
    /// </summary>
    public static void Launch(string worldAddress)
    {
        Serializers.PrepareInBackground();
        var (stage, settings) = (Stage.Current, ServerSettings.Current);
        settings.Address = worldAddress;
        if (stage.DecodesAhead)
            HttpPoster.RehearseInBackground(() => new HttpPost(
                $"{settings.Address}/mobile/mobilemaster/version",
                WireJson.SerializeToString(new MobileVersionRequestVO { version = AppVersion.Text }), TimeSpan.FromSeconds(5)));
        SeasonCovers.LayForToday();
        stage.Get<Renderer>().Backdrop = stage.Assets.Load<Texture>("backgrounds/city_loading");
        SceneManager.LoadScene(SceneNames.EntryPoint);
    }

    protected override void OnWake() =>
        SceneManager.LoadScene(UpgradeGameManager.IsUpgradeRequired() ? SceneNames.Upgrade : SceneNames.Main);
}
