using Tessary.Platform.Hosting;

namespace Tessary.Platform.Tests.Hosting;

public sealed class StartProfileTests : IDisposable
{
    private readonly string folder = Directory.CreateTempSubdirectory("tessary-profile").FullName;

    public void Dispose() => Directory.Delete(folder, recursive: true);

    [Theory]
    [InlineData("notes", true)]
    [InlineData("n0tes", false)]
    [InlineData("", false)]
    public void Only_a_profile_that_is_as_it_was_written_reaches_the_runtime(string found, bool isKept)
    {
        var profile = Path.Combine(folder, "profile");
        File.WriteAllText(profile, "notes");
        StartProfile.Seal(profile);

        File.WriteAllText(profile, found);
        StartProfile.DropUnlessWhole(profile);

        Assert.Equal(isKept, File.Exists(profile));
    }
}
