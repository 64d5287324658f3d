/*
 * Checks which file an asset is taken from when there are several resolutions, aliases, tags or
 * shipped bundles, and what is reported when none will do. The tests offer bundles whose contents
 * name their own file, so SourceOf or a sprite's Path tells where the result came from.
 * DownloadAll brings everything offered into the cache; tests about missing or late files stop
 * earlier or hold a request. Exact lists of error names matter as much as the results, since a
 * silent fallback and a reported one return the same asset.
 */
using SkiaSharp;
using Tessary.Client.Core.Content.Assets;
using Tessary.Client.Core.Content.Downloads;
using Tessary.Client.Core.Content.Manifests;

namespace Tessary.Client.Tests.Core.Content.Assets;

public sealed class AssetProviderTests : DeliveryTest
{
    [Fact]
    public void A_building_comes_in_the_best_resolution_at_hand_also_for_its_aliases_and_its_site()
    {
        OfferBuilding("hall").constructionId = "site";
        OfferBuilding("site");
        Manifest.CityEntityAssets.Add(new() { referenceName = "copy", alias = "hall" });
        // An alias of an alias, to show below that only one step is followed: "copy" leads to
        // "hall", but "far" finds nothing.
        Manifest.CityEntityAssets.Add(new() { referenceName = "far", alias = "copy" });
        StartReady();
        Assert.False(Assets.HasAnyAsset("hall"));
        // Two holds, for hall.high and site.high, so that only the low files can arrive at first.
        var held = Faults.Hold(".high", times: 2);

        Download(DownloadBehavior.Foreground);
        Client.RunUntil(Assets.AreAllStaticAssetsDownloaded);
        Assert.Equal("hall.low", SourceOf(Assets.GetCityEntityTemplate("copy", AssetResolution.Highest)));
        held.Release();
        Client.RunUntil(Assets.AreAllAssetsAvailable);

        Assert.Equal("hall.high", SourceOf(Assets.GetCityEntityTemplate("hall", AssetResolution.Highest)));
        // Goes from "copy" to "hall" by the alias, from there to "site" by constructionId, and
        // then takes the lowest resolution.
        Assert.Equal("site.low", SourceOf(Assets.GetConstructionTemplate("copy", AssetResolution.Lowest)));
        Assert.Null(Assets.GetCityEntityTemplate("far", AssetResolution.Highest));
        Assert.Equal(["hall", "copy"], Assets.GetAllCityEntityConfigIdsForFileName("hall.high"));
        Assert.Empty(Client.Problems);
    }

    [Fact]
    public void Bundles_stay_open_until_they_are_released_and_a_damaged_one_gives_way_to_the_lower_resolution()
    {
        OfferBuilding("hall");
        DownloadAll();
        var first = Assets.GetCityEntityTemplate("hall", AssetResolution.Highest);
        File.WriteAllText(Path.Combine(Cache, "hall.high"), "damaged");
        // The bundle is still open, so the damage on disk goes unnoticed and the very same
        // template comes back.
        Assert.Same(first, Assets.GetCityEntityTemplate("hall", AssetResolution.Highest));

        Assets.ReleaseAllCityEntities();

        // After the release the file has to be opened again. The damage is found, the file leaves
        // the cache and the lower resolution serves.
        Assert.Equal("hall.low", SourceOf(Assets.GetCityEntityTemplate("hall", AssetResolution.Highest)));
        // Asked twice on purpose: the single error below shows that the damaged file is not tried
        // and reported again.
        Assert.Equal("hall.low", SourceOf(Assets.GetCityEntityTemplate("hall", AssetResolution.Highest)));
        Assert.Equal(["hall.low"], CachedBundles);
        Assert.Equal(["AssetBundleFailedToRead"], Client.Tracker.ErrorNames);
    }

    [Fact]
    public void An_intact_zip_with_other_content_than_the_manifest_describes_is_not_opened()
    {
        OfferSprites("plain", "", "icon");
        DownloadAll();
        var path = Path.Combine(Cache, "plain");
        var bytes = File.ReadAllBytes(path);
        // Flipping one bit keeps the length, so the size cannot give the change away; only the
        // checksum can.
        bytes[10] ^= 1; // The entry's time, which no zip reader checks.
        File.WriteAllBytes(path, bytes);

        Assert.Null(Assets.GetUISprite("icon", "bundle"));
        Assert.Equal(["AssetBundleFailedToRead", "ForcedAssetsNotDownloaded"], Client.Tracker.ErrorNames);
    }

    [Fact]
    public void A_tagged_picture_falls_back_to_the_plain_one_as_loudly_as_the_caller_asks()
    {
        OfferSprites("plain", "", "ui/icon");
        OfferSprites("snowy", "winter", "ui/icon");
        DownloadAll();

        // Case and backslashes do not matter: "UI\\Icon" in "Bundle" finds "ui/icon" in "bundle".
        Assert.Equal("snowy/icon", Assets.GetUISprite("UI\\Icon", "Bundle", "winter")?.Path);
        Assert.Equal("plain/icon", Assets.GetTagSpecificSpriteIfAvailable("ui/icon", "bundle", "summer")?.Path);
        Assert.Equal("plain/icon", Assets.GetSprite("ui/icon", "bundle", "summer", isOptional: true)?.Path);
        Assert.Null(Assets.GetTagSpecificSpriteIfAvailableWithoutFallback("ui/icon", "bundle", "summer"));
        Assert.Null(Assets.GetSpriteIfAvailable("nothing", "bundle", "winter"));
        // Checked between the two groups: the calls above fall back or return null silently, while
        // the one below returns the plain picture and reports it.
        Assert.Empty(Client.Problems);

        Assert.Equal("plain/icon", Assets.GetUISprite("ui/icon", "bundle", "summer")?.Path);
        Assert.Equal(["AssetOrAssetbundleNotFoundInManifests"], Client.Tracker.ErrorNames);
        Assert.Single(Client.Tracker.Events, sent => sent.Name == "UISpriteNotFound");
    }

    [Fact]
    public void A_tagged_picture_that_is_still_to_come_is_not_sought_among_the_plain_ones_too()
    {
        OfferSprites("snowy", "winter", "ui/icon");
        StartReady();

        Assert.Null(Assets.GetUISprite("ui/icon", "bundle", "winter"));
        // The manifest knows the tagged picture, but nothing was downloaded. A further search
        // among the plain ones would add an error about the manifests to this list.
        Assert.Equal(["ForcedAssetsNotDownloaded"], Client.Tracker.ErrorNames);
    }

    [Fact]
    public void Of_several_sprites_in_one_place_the_name_chooses()
    {
        var bundle = OfferSprites("sheet", "", "a", "b");
        // The zip has sheet/a and sheet/b, while the manifest now lists "b" and "d", both at
        // "sheet". The place alone is ambiguous, so "b" is found by its name and "d" gets nothing
        // rather than some neighbour. It must be set before DownloadAll, which publishes the
        // manifest.
        bundle.Assets = [.. "bd".Select(name => new AssetBundleAsset { referenceName = $"{name}", pathInsideBundle = "sheet" })];
        DownloadAll();

        Assert.Null(Assets.GetUISprite("d", "bundle"));
        Assert.Equal("sheet/b", Assets.GetUISprite("b", "bundle")?.Path);
    }

    [Fact]
    public void Shipped_bundles_serve_before_the_network_has_answered_and_a_damaged_one_is_only_reported()
    {
        var good = Zip(("templates/Card.xml", "<Template><Node tag=\"shipped\" /></Template>"));
        Start(client =>
        {
            // Keeps the answer about the manifest back for the whole test, so only shipped bundles
            // can serve.
            client.World.Faults.Hold(Checksum);
            client.Content.With("included/ios/good", good).With("included/ios/bad", "x").With("included/ios/manifest.json", $$"""
                {"BundleConfigs":[{"Bundles":[
                  {"BundleName":"good","fileName":"good","fileSizeInBytes":{{good.Length}},
                   "Assets":[{"referenceName":"card","pathInsideBundle":"Card"}]},
                  {"BundleName":"bad","fileName":"bad","Assets":[{"referenceName":"card"}]}]}]}
                """);
        });

        Assert.True(Assets.IsInitialized());
        Assert.Equal("shipped", SourceOf(Assets.GetAsset<Template>("card", "good")));
        Assert.Null(Assets.GetAsset<Template>("card", "bad"));
        // No shipped bundle has this name and the network's manifest is still missing, so the
        // answer is null with an error, not a wait.
        Assert.Null(Assets.GetAsset<Template>("card", "elsewhere"));
        Assert.Equal(
            ["AssetBundleFailedToRead", "IncludedAssetNotAccessible", "AssetProviderNotInitialized"], Client.Tracker.ErrorNames);
    }

    /// <summary>
    /// Templates hold their origin in the tag of their node, which can be read only from an
    /// instance; a null template gives null.
    /// </summary>
    private static string? SourceOf(Template? template) => template?.Instantiate(new Node("holder")).Tag;

    private BundleConfig OfferSprites(string fileName, string tag, params string[] names)
    {
        using var pixel = new SKBitmap(1, 1);
        using var png = pixel.Encode(SKEncodedImageFormat.Png, 100);
        var source = new MemorySource();
        // Only the last part of the name goes into the path: "ui/icon" in "snowy" becomes
        // snowy/icon, stored as sprites/snowy/icon.png. The same name in two bundles therefore
        // gives two different paths.
        var assets = names.Select(
            name => new AssetBundleAsset { referenceName = name, pathInsideBundle = $"{fileName}/{Path.GetFileName(name)}" })
            .ToList();
        assets.ForEach(asset => source.With($"sprites/{asset.pathInsideBundle}.png", png.ToArray()));
        var bundle = Offer(fileName, tag: tag, content: Bundle.Pack(source));
        bundle.Assets = assets;
        return bundle;
    }

    /// <summary>
    /// The order counts: content must be offered before this call, and the login comes before the
    /// download.
    /// </summary>
    private void DownloadAll()
    {
        StartReady();
        Download();
        Finish();
    }
}
