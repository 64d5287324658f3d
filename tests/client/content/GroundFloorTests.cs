namespace Tessary.Client.Tests.Content;

/// <summary>What every feature stands on knows none of them.</summary>
public sealed class GroundFloorTests
{
    private static readonly string Client = Path.Combine(Path.GetDirectoryName(FolderSource.Shipped.Folder)!, "client");

    /// <summary>The files that name a feature all the same, and why. This list may only shrink.</summary>
    private static readonly Dictionary<string, string> Exceptions = new()
    {
        ["core/frame/entry/EntryPoint.cs"] = "the first picture already wears the season",
        ["core/frame/entry/Serializers.cs"] = "the shop's records are the slowest to get ready",
    };

    [Fact]
    public void The_ground_floor_names_no_feature()
    {
        var named = new[] { "core", "engine" }
            .SelectMany(room => Directory.EnumerateFiles(Path.Combine(Client, room), "*.cs", SearchOption.AllDirectories))
            .Append(Path.Combine(Client, "GlobalUsings.cs")).Where(file => File.ReadAllText(file).Contains("Tessary.Client.Game"))
            .Select(file => Path.GetRelativePath(Client, file).Replace('\\', '/')).Order().ToList();

        var strays = named.Except(Exceptions.Keys).ToList();
        Assert.True(strays.Count == 0, "Move these to their feature in client/game, or offer a hook that features take, as "
            + $"IFirstRequest and IBackHandler are:\n{string.Join('\n', strays)}");
        Assert.Equal(Exceptions.Keys.Order(), named);
    }
}
