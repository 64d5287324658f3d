namespace Tessary.Client.Tests.Content;

/// <summary>A feature has one path, the same in every room.</summary>
public sealed class OnePathTests
{
    private static readonly string Root = Path.GetDirectoryName(FolderSource.Shipped.Folder)!;

    /// <summary>What the client's features have no folder for, and why.</summary>
    private static readonly Dictionary<string, string> Exceptions = new()
    {
        ["accounts"] = "the client logs in before there is a game: client/core/accounts",
        ["city/founding"] = "only the world lays out new cities",
        ["resources/mana"] = "to the client it is a resource like any other",
        ["rewards/allowances"] = "to the client each share is a reward like any other",
        ["common"] = "texts and windows that several features share",
        ["dialogs"] = "frames and styles of all windows: client/engine/ui/dialogs",
        ["tooltips"] = "frames and rows of all tooltips: client/engine/ui/tooltips",
        ["widgets"] = "controls of the engine: client/engine/ui",
        ["loading"] = "shown before there is a game: client/core/frame/loadingscreen",
    };

    [Theory]
    [InlineData("world/features")]
    [InlineData("content/templates")]
    [InlineData("content/texts/de_DE")]
    [InlineData("content/settings/windows")]
    [InlineData("tests/client/game")]
    [InlineData("tests/world/features")]
    public void A_feature_lies_where_the_client_has_it(string room)
    {
        var known = PathsIn("client/game");

        var strays = PathsIn(room).Except(known)
            .Where(path => !Exceptions.Keys.Any(each => path == each || path.StartsWith(each + "/"))).Order();

        Assert.True(
            !strays.Any(), $"In {room}, move these to their feature's path in client/game, or give a reason:\n{string.Join('\n', strays)}");
    }

    [Fact]
    public void The_first_page_shows_every_room()
    {
        var page = File.ReadAllText(Path.Combine(Root, "CONTRIBUTING.md"));

        Assert.All(PathsIn("client/game").Where(path => !path.Contains('/')), room => Assert.Contains($"| `{room}` |", page));
    }

    /// <summary>Folders of files, and files that stand for a whole feature, at most two names deep.</summary>
    private static HashSet<string> PathsIn(string room)
    {
        var folder = Path.Combine(Root, room);
        return Directory.EnumerateFiles(folder, "*", SearchOption.AllDirectories)
            .Select(
                file =>
                    Path.GetRelativePath(
                        folder, room.StartsWith("content/templates") || file.EndsWith(".cs") || file.EndsWith("de_DE.json")
                ? Path.GetDirectoryName(file)! : Path.ChangeExtension(file, null)).Replace('\\', '/'))
            .Where(path => path != ".").Select(path => string.Join('/', path.Split('/').Take(2)))
            .Select(
                path =>
                    room == "content/templates" && !path.StartsWith("buildings/") && path.EndsWith("/windows")
                    ? path.Split('/')[0] : path)
            .SelectMany(path => new[] { path, path.Split('/')[0] }).ToHashSet();
    }
}
