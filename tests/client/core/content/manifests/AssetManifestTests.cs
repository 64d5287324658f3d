/*
 * Tests the reading of an asset manifest and the naming of the bundles it lists. A manifest is
 * parsed from JSON text, then SetupDownloadDetails hands its files the place to download from and
 * to store in, so that call must come before DownloadDetails is read. The naming tests need no
 * manifest, but use the Host of the base class to count logged errors.
 */
using System.Text.Json;
using Tessary.Client.Core.Content.Manifests;

namespace Tessary.Client.Tests.Core.Content.Manifests;

public sealed class AssetManifestTests : StageTest
{
    [Fact]
    public void Members_are_read_by_their_exact_names_and_all_others_are_ignored()
    {
        var manifest = AssetManifest.Parse("""
            {"BaseURL":"http://host/files/","baseurl":"wrong","Extra":{"a":[1]},
             "UIAssets":[{"referenceName":"ui","alias":null,"qualities":[
               {"fileName":"a","quality":1,"fileSize":5000000000},{"fileName":"b","quality":1},
               {"fileName":"c","quality":2,"optional":true},{"fileName":"d","quality":2}]}],
             "CityEntityAssets":[{"referenceName":"hall"}],
             "BundleConfigs":[{"Strategy":8,"Bundles":[{"fileName":"e","Assets":[{"referenceName":"icon"}]}]},{}]}
            """);
        // The details come from BaseURL, which "baseurl" must not overwrite, and from the data
        // folder of the stage.
        manifest.SetupDownloadDetails();

        var (ui, bundle) = (manifest.UIAssets[0], manifest.BundleConfigs[0].Bundles[0]);
        // The building comes before the UI asset although the JSON has them the other way round,
        // and "icon", listed inside a bundle, is left out.
        Assert.Equal(["hall", "ui"], manifest.GetAllAssets().Select(asset => asset.referenceName));
        // Files of equal quality are settled by order: a and b share quality 1, c and d share 2,
        // and the first of each pair wins.
        Assert.Equal(("a", "c"), (ui.GetMinSizeAssetFile()!.FileName, ui.GetMaxSizeAssetFile()!.FileName));
        Assert.Equal(5_000_000_000, ui.qualities[0].FileSizeInBytes);
        // The number 8 reads as REQUIRED, and a group without the member comes out as FORCED.
        Assert.Equal(
            [BundleConfigStrategy.REQUIRED, BundleConfigStrategy.FORCED], manifest.BundleConfigs.Select(group => group.Strategy));
        Assert.NotNull(bundle.GetAssetForReferenceName("ICON"));
        Assert.Equal(new("http://host/files/", Path.Combine(Host.Stage.DataFolder, "assets")), bundle.DownloadDetails);
        Assert.Same(bundle.DownloadDetails, ui.qualities[3].DownloadDetails);
    }

    /// <summary>
    /// A null list, list entry or file name fails in Parse itself, so later code does not meet the
    /// hole. ThrowsAny also accepts the subclasses of JsonException.
    /// </summary>
    [Theory]
    [InlineData("<html>"), InlineData("null"), InlineData("""{"UIAssets":null}"""), InlineData("""{"UIAssets":[null]}""")]
    [InlineData("""{"AudioAssets":[{"qualities":[null]}]}""")]
    [InlineData("""{"BundleConfigs":[{"Bundles":[{"fileName":null}]}]}""")]
    public void A_manifest_with_holes_is_refused_whole(string json) =>
        Assert.ThrowsAny<JsonException>(() => AssetManifest.Parse(json));

    /// <summary>
    /// A missing tag is logged as an error for EVENT but not for OPTIONAL; both give an empty tag.
    /// </summary>
    [Theory]
    [InlineData("[winter]eventimages", BundleConfigStrategy.EVENT, "winter", 0)]
    [InlineData("eventimages", BundleConfigStrategy.EVENT, "", 1)]
    [InlineData("eventimages", BundleConfigStrategy.OPTIONAL, "", 0)]
    public void A_built_name_gives_its_tag(string name, BundleConfigStrategy strategy, string tag, int errors)
    {
        Assert.Equal(tag, AssetBundleBuildNamingHelper.GetTag(name, AssetBundleBuildNamingHelper.BundleRegex, strategy));
        Assert.Equal("eventimages", AssetBundleBuildNamingHelper.GetBundleName(name, AssetBundleBuildNamingHelper.BundleRegex));
        Assert.Equal(errors, Host.Log.Errors.Count());
    }
}
