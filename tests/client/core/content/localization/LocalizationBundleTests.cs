/*
 * Checks how German texts reach the client, from the shipped table or from a bundle downloaded
 * later. Offer publishes a bundle that translates "Cancel" with its own file name, Restart makes
 * the client read the manifest anew, and Speak changes the language, which starts the download.
 * Cancel then tells which table is in use: the shipped word, the name of a bundle, or English.
 * Other tests damage the stored files, spoil the answers or offer names that point elsewhere.
 */
using System.Security.Cryptography;
using System.Text.Json;
using Tessary.Client.Core.Accounts;
using Tessary.Client.Core.Content.Downloads;
using Tessary.Client.Core.Content.Localization;

namespace Tessary.Client.Tests.Core.Content.Localization;

public sealed class LocalizationBundleTests : IDisposable
{
    /// <summary>
    /// The shipped German for "Cancel". Seeing it means that no downloaded bundle is in use.
    /// </summary>
    private const string Shipped = "Abbrechen";

    /// <summary>
    /// Starts with a manifest of version 0 that lists no bundles, so only the shipped texts exist
    /// until a test calls Offer.
    /// </summary>
    private readonly TestClient client = TestClient.WithWorld(
        rebind: container =>
        {
            Actor.Bind<IAccountController>(container);
            Actor.Bind<IQuorAssetDownloadManager>(container);
        },
        prepare: client => client.World.Assets.LocalizationManifest = """{"Version":0}""");

    public LocalizationBundleTests() => WaitForManifest();

    private static string Cancel => Translation.Of("Cancel");

    private string StoredChoice => Path.Combine(client.Stage.DataFolder, "available_localizations.json");

    /// <summary>
    /// The folder may not exist before the first download, which counts as no files.
    /// </summary>
    private string[] Downloads => Path.Combine(client.Stage.DataFolder, "localization") is var folder && Directory.Exists(folder)
        ? Directory.GetFiles(folder)
        : [];

    public void Dispose() => client.Dispose();

    [Fact]
    public void Labels_follow_the_language_and_one_without_a_table_is_English()
    {
        client.Content.With("templates/Sample.xml", """<Template><Text key="Cancel" /></Template>""");
        var label = client.Container.Instantiate<Text>(client.Stage.Assets.Load<Template>("Sample")!);
        var shown = new List<string>();
        client.Get<LocalizationUpdatedSignal>().Listen(() => shown.Add(label.Text));

        // There is no table for the last locale, so its label falls back to the key, which is the
        // English text. German stands before it to show that the old words do not stay.
        foreach (var locale in new[] { Locale.de_DE, Locale.en_DK, Locale.de_DE, Locale.fi_FI })
            Speak(locale);

        Assert.Equal([Shipped, "Cancel", Shipped, "Cancel"], shown);
        Assert.Empty(client.Problems);
    }

    [Fact]
    public void A_newer_bundle_is_downloaded_once_and_replaces_the_older_one()
    {
        Offer(7, "first");
        Restart();
        // Restart has already waited for the manifest, so the bundle is known by now but not
        // fetched while nobody needs German.
        Assert.Equal(0, client.World.Faults.Seen("first"));

        // Asks twice before the download can finish. The count of 1 at the end of the test shows
        // that the second call did not start another.
        Speak(Locale.de_DE);
        Speak(Locale.de_DE);
        Assert.Equal(Shipped, Cancel);
        client.RunUntil(() => Cancel == "first");
        // The bundle has two forms for "%s days": the first for 1, the second for 2 and 30.
        Assert.Equal(["1 Tag", "2 Tage", "30 Tage"], new[] { 1, 2, 30 }.Select(count => Translation.Of("%s days", count)));

        Restart();
        Speak(Locale.de_DE);
        // No frames are run between the change of language and this line, so the text must come
        // from the stored file.
        Assert.Equal("first", Cancel);

        Download(8, "second");
        Assert.Equal("second", Path.GetFileName(Assert.Single(Downloads)));
        Assert.Equal(1, client.World.Faults.Seen("first"));
        Assert.Empty(client.Problems);
    }

    [Fact]
    public void A_download_does_not_bring_back_a_language_that_was_left()
    {
        Offer(7, "first");
        Restart();
        Speak(Locale.de_DE);
        Speak(Locale.en_DK);

        // The bundle is still stored after the language was left, but it must not be applied:
        // "Cancel" stays English.
        client.RunUntil(() => Downloads.Length == 1);

        Assert.Equal("Cancel", Cancel);
    }

    /// <summary>
    /// With version 7 shipped, the downloaded 7 is not older and stays in use. With version 8 it
    /// is, so its file is deleted and the shipped word returns.
    /// </summary>
    [Theory]
    [InlineData(7, "first", 1)]
    [InlineData(8, Shipped, 0)]
    public void An_updated_program_drops_only_older_downloads(int shippedVersion, string expected, int filesLeft)
    {
        Download(7, "first");
        client.Content.With("localization/loca_manifest_v6.json", $$"""
            {"Version":{{shippedVersion}},"AssetBundleInfos":[{"Locale":10,"FileName":"de_DE","PathInsideBundle":"de_DE"}]}
            """);
        Restart();
        Speak(Locale.de_DE);

        Assert.Equal((expected, filesLeft), (Cancel, Downloads.Length));
    }

    [Theory]
    [InlineData("bundle", "GettingLocalizationAssetFailed")]
    [InlineData("texts", "GettingLocalizationAssetFailed")]
    [InlineData("{ not json", "LocalizationJsonParseError")]
    [InlineData("""{"Languages":null}""", "LocalizationJsonParseError")]
    [InlineData("""{"LocalizationManifestFileName":"loca_manifest_v5.json"}""", "LocalizationJsonManifestFilenameMismatch")]
    public void Damaged_files_give_way_to_the_shipped_texts_at_once(string damage, string report)
    {
        Download(7, "first");
        // "texts" packs a sound bundle around broken JSON, so opening it works and reading the
        // table fails. "bundle" overwrites the bundle file itself, and the remaining cases
        // overwrite the stored choice of languages.
        if (damage == "texts")
            File.WriteAllBytes(Downloads[0], Bundle.Pack(new MemorySource().With("texts/de/Common.json", "{ not json")));
        else
            File.WriteAllText(damage == "bundle" ? Downloads[0] : StoredChoice, damage);
        Restart();

        // The shipped text has to be there at once, without waiting for a new download, and the
        // damage is reported a single time.
        Speak(Locale.de_DE);
        Assert.Equal(Shipped, Cancel);
        Assert.Equal([report], client.Tracker.ErrorNames);

        // Asking again fetches the bundle anew, as the server still offers it.
        Speak(Locale.de_DE);
        client.RunUntil(() => Cancel == "first");
    }

    [Fact]
    public void Wrong_answers_are_retried_and_a_logout_does_not_end_the_retries()
    {
        Offer(7, "first");
        // The manifest is first answered with something that is not JSON, and the bundle is first
        // cut off. Restart returns only when a manifest has been read, so the first retry is over
        // by then.
        client.World.Faults.Answer("loca_manifest", "<html>");
        client.World.Faults.CutOff("first");
        Restart();
        Speak(Locale.de_DE);
        client.RunUntil(() => client.World.Faults.Seen("first") == 1);

        // Ends the coroutines and timed calls, as a logout would, just after the broken answer. A
        // retry that relied on either would never come.
        client.Get<ICoroutineService>().StopAllCoroutines();
        GameClock.RemoveAllCalls();
        client.RunUntil(() => Cancel == "first");

        Assert.Empty(client.Problems);
    }

    [Fact]
    public void Names_from_outside_cannot_lead_out_of_the_folder()
    {
        var bystander = Path.Combine(client.Stage.DataFolder, "bystander");
        File.WriteAllText(bystander, "mine");
        Directory.CreateDirectory(Path.Combine(client.Stage.DataFolder, "localization"));
        // Tries both ways out of the folder: a path in the stored choice, and below it a file name
        // in the server's manifest. The folder was created first so that the path through it can
        // be resolved.
        File.WriteAllText(StoredChoice, """
            {"LocalizationManifestFileName":"LOCA_manifest_v6.json","Languages":[
            {"Version":0,"Language":10,"BundlePath":"localization/../bystander",
            "PathInsideBundle":"de","IsFromStreamingAssets":false}]}
            """);
        Offer(7, "../bystander");
        Restart();

        Speak(Locale.de_DE);

        // The bystander must be neither read as a bundle, nor overwritten, nor deleted.
        Assert.Equal(["LocalizationFileNameInvalid"], client.Tracker.ErrorNames);
        Assert.Equal("mine", File.ReadAllText(bystander));
    }

    private void Speak(Locale locale) => client.Get<ChangeLanguageCommand>().Execute(locale);

    /// <summary>
    /// Returns when the new texts are in use, so the file has been stored by then. The name must
    /// differ from the word shown before, or the wait would end too early.
    /// </summary>
    private void Download(int version, string name)
    {
        Offer(version, name);
        Restart();
        Speak(Locale.de_DE);
        client.RunUntil(() => Cancel == name);
    }

    /// <summary>A German bundle that translates "Cancel" with its own file name.</summary>
    private void Offer(int version, string name)
    {
        var bundle = Bundle.Pack(
            new MemorySource().With("texts/de/Common.json", $$"""{"Cancel":"{{name}}","%s days":["%s Tag","%s Tage"]}"""));
        // Size and digest are taken from the packed bytes, so the manifest fits the bundle. Tests
        // that want a mismatch spoil the answer instead.
        var digest = Convert.ToHexString(SHA256.HashData(bundle));
        var info = new { Locale = 10, FileName = name, PathInsideBundle = "de", Size = bundle.Length, Sha256 = digest };
        client.World.Assets.Publish(name, bundle);
        client.World.Assets.LocalizationManifest = JsonSerializer.Serialize(
            new { Version = version, AssetBundleInfos = new[] { info } });
    }

    private void Restart()
    {
        client.Restart();
        WaitForManifest();
    }

    /// <summary>
    /// The version is null until the server's manifest has been read. Without this wait, a change
    /// of language could come before the client knows of the bundle.
    /// </summary>
    private void WaitForManifest() =>
        client.RunUntil(() => client.Get<ILocalizationDownloader>().GetServerVersion() is not null);
}
