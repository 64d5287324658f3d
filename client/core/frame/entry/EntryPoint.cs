using Tessary.Client.Game.City.Seasons;
using Tessary.Platform.Hosting;

namespace Tessary.Client.Core.Frame.Entry;

/// <summary>The only thing in the first scene: goes on to the main scene, by way of the upgrade if one is due.</summary>
public sealed class EntryPoint : Component
{
    /// <summary>Makes ready on other cores what every start needs. Call it first, while there is no window yet.</summary>
    public static void PrepareInBackground()
    {
        Warmup.Begin(typeof(EntryPoint).Assembly);
        Serializers.PrepareInBackground();
    }

    /// <summary>
    /// Starts the client on the current stage, with its next frame. Until it has a screen of its own, the first loading screen's
    /// picture shows.
    /// </summary>
    public static void Launch(string worldAddress)
    {
        var stage = Stage.Current;
        ServerSettings.Current.Address = worldAddress;
        SeasonCovers.LayForToday();
        stage.Scenes.Prepare(SceneNames.Main);
        stage.Get<Renderer>().Backdrop = stage.Assets.Load<Texture>("backgrounds/city_loading");
        SceneManager.LoadScene(SceneNames.EntryPoint);
    }

    protected override void OnWake() =>
        SceneManager.LoadScene(UpgradeGameManager.IsUpgradeRequired() ? SceneNames.Upgrade : SceneNames.Main);
}
