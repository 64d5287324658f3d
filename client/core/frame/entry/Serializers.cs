using Tessary.Api.Json;
using Tessary.Client.Core.Content.Localization;
using Tessary.Client.Core.Content.Manifests;
using Tessary.Client.Core.Content.StaticData.Cache;
using Tessary.Client.Game.Shop.Payment;

namespace Tessary.Client.Core.Frame.Entry;

/// <summary>
/// Serializers take long to get ready for a record. Those that every start needs do so while the main thread is busy.
/// </summary>
internal static class Serializers
{
    public static void PrepareInBackground() => Task.Run(static () =>
    {
        _ = new List<PaymentPurchase>().ToJson();
        _ = ManifestJson.Default.AssetManifest;
        _ = LocalizationJson.Default.LocalizationAssetBundleManifest;
        StaticDataNetserializerCacheProvider.Prepare();
        _ = VoTable.Types;
    });
}
