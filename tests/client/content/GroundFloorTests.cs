namespace Tessary.Client.Tests.Content;

/// <summary>What every feature stands on knows none of them.</summary>
public sealed class GroundFloorTests
{
    private static readonly string Client = Path.Combine(Path.GetDirectoryName(FolderSource.Shipped.Folder)!, "client");

    [Fact]
    public void The_ground_floor_names_no_feature()
    {
        var strays = new[] { "core", "engine" }
            .SelectMany(room => Directory.EnumerateFiles(Path.Combine(Client, room), "*.cs", SearchOption.AllDirectories))
            .Append(Path.Combine(Client, "GlobalUsings.cs")).Where(file => File.ReadAllText(file).Contains("Tessary.Client.Game"))
            .Select(file => Path.GetRelativePath(Client, file)).Order().ToList();

        Assert.True(strays.Count == 0, "Move these to their feature in client/game, or offer a hook that features take, as "
            + $"ISessionStart and IBackHandler are:\n{string.Join('\n', strays)}");
    }
}
