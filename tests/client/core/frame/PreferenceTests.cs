/*
 * Checks what the preference helpers store, how they read it back and how an install id is moved
 * to a new key. The helpers are static and work on the storage of the current host or the strategy
 * a test sets, so each test prepares that first.
 */
namespace Tessary.Client.Tests.Core.Frame;

public sealed class PreferenceTests : StageTest
{
    [Fact]
    public void Values_are_on_disk_at_once()
    {
        var date = new DateTime(2026, 6, 1, 12, 30, 0, DateTimeKind.Utc);
        InstallIdHelper.Setup();
        var id = InstallIdHelper.InstallId;
        PlayerPrefsHelper.SetBool("flag", true);
        PlayerPrefsHelper.SetDate("date", date);
        PlayerPrefsHelper.SetList("list", ["a", "b"]);
        PlayerPrefsHelper.SetDictionary("map", new Dictionary<int, float> { [7] = 2.5f });

        // A second host on the same folder plays the next start. The first is neither closed nor
        // told to save, so the values must already be on disk.
        using var nextRun = new HeadlessHost(dataFolder: Host.Stage.DataFolder);
        InstallIdHelper.Setup();

        Assert.Equal((36, id), (id!.Length, InstallIdHelper.InstallId));
        // Shows the stored form, which existing installs depend on: a flag is the int 1 and a date
        // is JSON text, quotes included.
        Assert.Equal((1, "\"2026-06-01T12:30:00Z\""), (PlayerPrefsHelper.GetInt("flag"), PlayerPrefsHelper.GetString("date")));
        Assert.Equal(date, PlayerPrefsHelper.GetDate("date"));
        Assert.Equal(["a", "b"], PlayerPrefsHelper.GetList<string>("list"));
        Assert.Equal(2.5f, PlayerPrefsHelper.GetDictionary<int, float>("map")[7]);
    }

    [Fact]
    public void A_damaged_value_counts_as_missing()
    {
        PlayerPrefsHelper.Strategy = new MemoryPlayerPrefsSaveStrategy();
        PlayerPrefsHelper.SetString("key", "[1,");

        Assert.Empty(PlayerPrefsHelper.GetList<int>("key"));
        Assert.Empty(PlayerPrefsHelper.GetDictionary<string, int>("key"));
        Assert.Equal(DateTime.MinValue, PlayerPrefsHelper.GetDate("key"));
        Assert.Empty(PlayerPrefsHelper.GetList<int>("missing"));
        // The three reads of the cut-off JSON report one error apiece; the missing key reports
        // none.
        Assert.Equal(3, Tracker.Errors.Count);
    }

    /// <summary>
    /// An empty old id must not overwrite the current one. The old key is removed in all three
    /// cases, even where nothing is copied.
    /// </summary>
    [Theory]
    [InlineData("id-17", true, "id-17")]
    [InlineData("", true, "current")]
    [InlineData("id-17", false, "current")]
    public void An_old_id_moves_only_on_Android_and_is_not_logged(string old, bool isAndroid, string expected)
    {
        PlayerPrefsHelper.SetString("from", old);
        PlayerPrefsHelper.SetString("to", "current");

        InstallIdMigration.Migrate("from", "to", isAndroid);

        Assert.Equal((expected, false), (PlayerPrefsHelper.GetString("to"), PlayerPrefsHelper.HasKey("from")));
        Assert.DoesNotContain(Host.Log.Lines, line => line.Contains("id-17"));
    }
}
