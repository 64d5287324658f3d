using Tessary.Platform.Hosting;

namespace Tessary.Platform.Tests.Hosting;

public sealed class StartProfileTests
{
    [Fact]
    public void Only_notes_that_are_as_they_were_written_reach_the_runtime()
    {
        byte[] notes = [3, 1, 4, 1, 5];
        var file = new StartProfile.Kept(notes, 42, true).ToBytes();

        Assert.Equal((42ul, true), StartProfile.Kept.FromBytes(file) is { } kept ? (kept.Program, kept.IsOfUsualStart) : default);
        Assert.Equal(notes, StartProfile.Kept.FromBytes(file)!.Notes);
        Assert.All(Enumerable.Range(0, file.Length), place =>
        {
            byte[] damaged = [.. file];
            damaged[place] ^= 1;
            Assert.Null(StartProfile.Kept.FromBytes(damaged));
            Assert.Null(StartProfile.Kept.FromBytes(file[..place]));
        });
    }

    [Fact]
    public void What_a_killed_start_left_does_not_reach_the_runtime()
    {
        var folder = Directory.CreateTempSubdirectory("tessary-start").FullName;
        var desk = Path.Combine(folder, "starting");
        File.WriteAllBytes(Path.Combine(Directory.CreateDirectory(Path.Combine(desk, "start")).FullName, "notes"), [1, 2, 3]);

        StartProfile.Begin(folder);
        var found = Directory.GetFiles(desk, "*", SearchOption.AllDirectories);
        StartProfile.End();

        Assert.Empty(found);
        Assert.False(Directory.Exists(desk));
        Directory.Delete(folder, recursive: true);
    }
}
