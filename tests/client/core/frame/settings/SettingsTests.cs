/*
 * Checks how settings records are found, kept and reported when missing, and how a table of keys
 * and values is read. The first test uses the shipped content, the second an actor as the asset
 * source, and the third a small table in memory.
 */
using Tessary.Client.Core.Content.Assets;
using Tessary.Client.Core.Frame.Settings;

namespace Tessary.Client.Tests.Core.Frame.Settings;

public sealed class SettingsTests
{
    [Fact]
    public void Shipped_records_load_once_and_missing_ones_are_reported_every_time()
    {
        using var client = TestClient.Idle();
        var settings = client.Get<ISettings>();

        settings.LoadSettingsFromDisk();
        Assert.NotEqual(default, settings.GetGuildMemberColors()!.PlayerStatusOnline);
        Assert.Same(settings.GetFontColors(), settings.GetFontColors());
        // An optional record may be absent without a report, whereas Load below reports the same
        // name on each call, so a miss is not remembered.
        Assert.Null(settings.LoadOptional<FontColors>("Nothing"));
        Assert.Null(settings.LoadOptional<FontColors>("Nothing", "rich_chat"));
        Assert.Empty(client.Problems);

        Assert.Null(settings.Load<FontColors>("Nothing"));
        Assert.Null(settings.Load<FontColors>("Nothing"));
        Assert.Equal(["ScriptableObjectNotFound", "ScriptableObjectNotFound"], client.Tracker.ErrorNames);
    }

    [Fact]
    public void A_bundles_record_is_looked_for_until_it_is_there()
    {
        using var host = new HeadlessHost();
        var assets = Actor.Of<IAllAssetsProvider>();
        var settings = new ScriptableObjectSettings(new(assets.As<IAllAssetsProvider>()));
        // The actor has no asset yet. This miss must not be kept, or the record would stay missing
        // after it becomes available.
        Assert.Null(settings.LoadFromBundle<GridColors>("Grid", "spire_map"));

        // Makes a new object at every call, so getting the same one twice proves that the first
        // was kept.
        assets.Answer("GetAsset", _ => new GridColors());

        Assert.Same(Assert.IsType<GridColors>(settings.LoadFromBundle<GridColors>("Grid", "spire_map")),
            settings.LoadFromBundle<GridColors>("Grid", "spire_map"));
    }

    /// <summary>
    /// Keys and values pair up by position: a=1, b=2, a=3, so the later value of a wins. The key c
    /// has no value left and z is not listed, so both give the default -1.
    /// </summary>
    [Theory]
    [InlineData('a', 3), InlineData('b', 2), InlineData('c', -1), InlineData('z', -1)]
    public void A_table_answers_with_the_last_value_of_a_key_or_its_default(char key, int expected)
    {
        using var host = new HeadlessHost(new MemorySource().With(
            "settings/Table.xml", """<LetterTable all-serialized-keys="a b a c" all-values="1 2 3" />"""));

        Assert.Equal(expected, host.Stage.Assets.LoadSettings<LetterTable>("Table")!.GetValue(key));
    }

    /// <summary>
    /// Reads a key as its first character, so a serialized key must not be empty.
    /// </summary>
    private sealed class LetterTable : ConfigurationObject<char, int, string>
    {
        protected override char DeserializeKey(string key) => key[0];

        protected override int GetDefaultValue(char key) => -1;
    }
}
