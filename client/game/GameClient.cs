using Tessary.Api.Json;
using Tessary.Client.Core.Content.Localization;
using Tessary.Client.Core.Content.Manifests;
using Tessary.Client.Core.Content.StaticData.Cache;
using Tessary.Client.Core.Frame.Entry;
using Tessary.Client.Game.City.Seasons;
using Tessary.Client.Game.Shop.Payment;

namespace Tessary.Client.Game;

/// <summary>The entry point for programs that run the client.</summary>
public static class GameClient
{
    /// <summary>Starts the client. The first scene loads in the next frame, after this method has returned.</summary>
    public static void Launch(string worldAddress)
    {
        PrepareSerializersInBackground();
        ServerSettings.Current.Address = worldAddress;
        var stage = Stage.Current;
        SeasonCovers.ApplyForToday();
        stage.Get<Renderer>().Backdrop = stage.Assets.Load<Texture>("backgrounds/city_loading");
        SceneManager.LoadScene(SceneNames.EntryPoint);
    }

    /// <summary>
    /// Creating a serializer is slow. So a worker thread creates the serializers that every start needs, while the main thread
    /// does other work.
    /// </summary>
    private static void PrepareSerializersInBackground() => Task.Run(static () =>
    {
        _ = new List<PaymentPurchase>().ToJson();
        _ = ManifestJson.Default.AssetManifest;
        _ = LocalizationJson.Default.LocalizationAssetBundleManifest;
        StaticDataNetserializerCacheProvider.Prepare();
        _ = VoTable.Types;
    });
}
