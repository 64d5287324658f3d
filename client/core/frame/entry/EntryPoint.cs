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
        ServerSettings.Current.Address = worldAddress;
        var stage = Stage.Current;
        SeasonCovers.LayForToday();
        stage.Get<Renderer>().Backdrop = stage.Assets.Load<Texture>("backgrounds/city_loading");
        SceneManager.LoadScene(SceneNames.EntryPoint);
    }

    protected override void OnWake() =>
        SceneManager.LoadScene(UpgradeGameManager.IsUpgradeRequired() ? SceneNames.Upgrade : SceneNames.Main);
}
