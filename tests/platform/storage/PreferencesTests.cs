namespace Tessary.Platform.Tests.Storage;

public sealed class PreferencesTests : IDisposable
{
    private readonly HeadlessHost host = new();

    private string FileName => Path.Combine(host.Stage.DataFolder, "preferences.json");

    public void Dispose() => host.Dispose();

    [Fact]
    public void Values_keep_their_types_from_one_run_to_the_next()
    {
        using (var first = new Preferences())
        {
            first.SetString("text", "7 \"ü\"\n");
            first.SetInt("count", int.MinValue);
            first.SetFloat("whole", 2);
            first.SetFloat("endless", float.PositiveInfinity);
            first.SetInt("gone", 1);
            first.DeleteKey("gone");
        }

        var second = new Preferences();
        Assert.Equal(("7 \"ü\"\n", int.MinValue), (second.GetString("text"), second.GetInt("count")));
        Assert.Equal((2, float.PositiveInfinity), (second.GetFloat("whole"), second.GetFloat("endless")));
        Assert.Equal((-1, "none", false), (second.GetInt("whole", -1), second.GetString("count", "none"), second.HasKey("gone")));
        if (!OperatingSystem.IsWindows())
            Assert.Equal(UnixFileMode.UserRead | UnixFileMode.UserWrite, File.GetUnixFileMode(FileName));
    }

    [Theory]
    [InlineData("")]
    [InlineData("{\"a\": 1, \"b\": \"cut o")]
    [InlineData("[1]")]
    [InlineData("{\"a\": 1, \"b\": 1e99}")]
    [InlineData("{\"a\": 1, \"b\": []}")]
    public void A_damaged_file_is_reported_once_and_set_aside(string content)
    {
        File.WriteAllText(FileName, content);
        Assert.False(new Preferences().HasKey("a"));
        _ = new Preferences();
        Assert.Contains("damaged", Assert.Single(host.Log.Errors));
        Assert.Equal(content, File.ReadAllText(FileName + ".damaged"));
    }

    [Fact]
    public void The_last_run_s_copy_takes_the_place_of_a_damaged_file()
    {
        using (var first = new Preferences())
            first.SetString("city", "Aldermoor");
        File.WriteAllText(FileName, File.ReadAllText(FileName)[..10]);

        using (var second = new Preferences())
            Assert.Equal(("Aldermoor", false), (second.GetString("city"), second.WereLost));
        File.WriteAllText(FileName, "");
        File.WriteAllText(FileName + ".copy", "");
        Assert.True(new Preferences().WereLost);
    }

    [Fact]
    public void Files_that_another_program_holds_count_as_lost_and_stay_as_they_are()
    {
        using (var first = new Preferences())
            first.SetString("city", "Aldermoor");
        using (Hold(FileName))
        using (Hold(FileName + ".copy"))
        using (var second = new Preferences())
        {
            Assert.Equal((true, false), (second.WereLost, second.HasKey("city")));
            second.SetString("city", "Newtown");
        }

        Assert.Equal("Aldermoor", new Preferences().GetString("city"));

        static FileStream Hold(string file) => new(file, FileMode.Open, FileAccess.ReadWrite, FileShare.None);
    }

    [Fact]
    public void A_folder_belongs_to_one_claim_at_a_time()
    {
        using (FolderClaim.Take(host.Stage.DataFolder))
            Assert.Null(FolderClaim.Take(host.Stage.DataFolder));
        using var next = FolderClaim.Take(host.Stage.DataFolder);
        Assert.NotNull(next);
    }

    [Fact]
    public void A_save_that_fails_leaves_nothing_behind_and_is_made_up_for()
    {
        var preferences = new Preferences();
        preferences.SetInt("a", 1);
        Directory.CreateDirectory(FileName);
        preferences.Save();
        Assert.Single(host.Log.Errors);
        Assert.Empty(Directory.GetFiles(host.Stage.DataFolder));

        Directory.Delete(FileName);
        preferences.Save();
        Assert.Equal(1, new Preferences().GetInt("a"));
    }
}
