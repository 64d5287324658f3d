using System.Runtime.CompilerServices;
using System.Text.Json.Nodes;
using System.Text.RegularExpressions;
using Tessary.World.Content;

namespace Tessary.World.Tests;

public sealed partial class GermanTests() : WorldTest(StartingWorld.Fresh)
{
    [Fact]
    public void Every_text_of_the_tables_is_replaced_and_nothing_else()
    {
        var (english, german) = (StaticTables.All.SelectMany(TextsOf).ToList(), StaticTables.InGerman.SelectMany(TextsOf));

        NothingIsMissing(english.Where(IsProse));
        Assert.Equal(english.Select(text => IsProse(text) ? German.Of(text)! : text), german);
    }

    [Fact]
    public void No_text_has_two_translations()
    {
        var world = typeof(German).Assembly;
        var twice = world.GetManifestResourceNames().Where(name => name.EndsWith(German.Locale, StringComparison.Ordinal))
            .SelectMany(name => JsonNode.Parse(world.GetManifestResourceStream(name)!)!.AsObject())
            .GroupBy(word => word.Key, word => (string?)word.Value).Where(words => words.Distinct().Count() > 1)
            .Select(words => $"{words.Key}: {string.Join(" / ", words)}").ToList();

        Assert.True(twice.Count == 0, $"One of them would win everywhere:\n{string.Join('\n', twice)}");
    }

    [Fact]
    public void Everything_else_that_the_world_says_has_its_german()
    {
        var world = Path.GetFullPath(Path.Combine(Path.GetDirectoryName(ThisFile())!, "../../world"));
        var files = new[] { "features", "accounts" }
            .SelectMany(folder => Directory.GetFiles(Path.Combine(world, folder), "*.cs", SearchOption.AllDirectories))
            .Where(file => Path.GetFileName(file) != "Locals.cs")
            .Append(Path.Combine(world, "../app/Program.cs"));

        NothingIsMissing(
            from file in files
            from literal in Literal().Matches(Comment().Replace(File.ReadAllText(file), ""))
            let text = literal.Groups["text"].Value.Replace("\\\"", "\"")
            where (text.Trim().Contains(' ') || literal.Groups["refusal"].Success) && IsProse(text) && !Query().IsMatch(text)
            select literal.Value[0] == '$' ? Numbered(text) : text);
    }

    [Fact]
    public async Task Answers_refusals_and_logins_are_german_on_the_german_market()
    {
        var client = NewClient("de");
        await client.RegisterAsync();

        var quest = (await client.DoAsync(new RequestStartupServiceGetData())).One<ResponseQuestServiceGetUpdates>()
            .ResponseData[0];
        var refusal = RefusalIn(await client.SendAsync(new RequestCityMapServicePlaceBuilding("P_Humans_Workshop_1", 18, 7)));
        var failure = (ClientExceptionVO)await client.MasterAsync(
            "login", new MobileMasterLoginRequestVO { username = "nobody", password = "nothing" });

        Assert.Equal("Ein Ort für den Anfang", quest.title);
        Assert.Equal("Erforsche zuerst „Handwerkskunst“.", refusal.message);
        Assert.Equal("Anmeldung fehlgeschlagen", failure.title);
        Assert.Contains("kein vergessenes Passwort", await client.Http.GetStringAsync(World.MarketAddress("de")));
    }

    [Fact]
    public async Task Players_of_all_markets_meet_and_each_is_told_in_their_own_language()
    {
        var (german, english) = (NewClient("de"), NewClient("us"));
        await german.RegisterAsync();
        await english.RegisterAsync();
        await german.StartupAsync();
        await german.DoAsync(new RequestMobileServiceRenameGuest("Anna"));
        using var germanSocket = await WireSocket.ConnectAsync(german);
        using var englishSocket = await WireSocket.ConnectAsync(english);

        var taken = RefusalIn(await english.SendAsync(new RequestMobileServiceRenameGuest("anna")));
        var found = await english.AskAsync(new RequestOtherPlayerServiceSearchPlayerByName("Anna"));
        foreach (var client in new[] { german, english })
            World.Push(
                client.Guest.playerId, new ResponseExceptionServiceException { ResponseData = new() { title = "Name not changed" } });

        Assert.Equal("Another player already goes by this name.", taken.message);
        Assert.Equal("Anna", found.ResponseData.playerName);
        Assert.Equal("Name nicht geändert", await TitleAsync(german, germanSocket));
        Assert.Equal("Name not changed", await TitleAsync(english, englishSocket));
    }

    [Fact]
    public async Task What_people_write_is_not_translated()
    {
        var (german, english) = (NewClient("de"), NewClient("us"));
        await german.RegisterAsync();
        await german.StartupAsync();
        await english.RegisterAsync();

        RefusalIn(await english.SendAsync(new RequestMobileServiceRenameGuest("Marble")));
        await english.DoAsync(new RequestMessageServiceSendMessage(german.Guest.name, "Magic Dust", "Marble"));

        var letter = (await german.AskAsync(new RequestMessageServiceFetchMessages("combined", 0, 1))).ResponseData.messages[0];
        Assert.Equal(("Marble", "Magic Dust"), (letter.subject.Trim('\u200B'), letter.posts[0].post.Trim('\u200B')));
    }

    private static async Task<string?> TitleAsync(WireClient client, WireSocket socket)
    {
        while (true)
        {
            if (client.Decode(await socket.ReceiveBatchAsync()).OfType<ResponseExceptionServiceException>().FirstOrDefault()
                is { } told)
                return told.ResponseData.title;
        }
    }

    private static void NothingIsMissing(IEnumerable<string> english)
    {
        var missing = english.Where(text => German.Of(text) is null).Distinct().ToList();
        Assert.True(missing.Count == 0, $"Add these to the de_DE.json of their feature:\n{string.Join('\n', missing)}");
    }

    // Ids are lower case or have underscores.
    private static bool IsProse(string text) => text is [>= 'A' and <= 'Z', ..] && !text.Contains('_');

    private static string Numbered(string text)
    {
        var count = 0;
        return Part().Replace(text, _ => $"{{{count++}}}");
    }

    private static IEnumerable<string> TextsOf(StaticTables.Table table) => TextsIn(JsonNode.Parse(table.Content));

    private static IEnumerable<string> TextsIn(JsonNode? node) => node switch
    {
        JsonArray items => items.SelectMany(TextsIn),
        JsonObject members => members.Where(member => member.Key != "__class__").SelectMany(member => TextsIn(member.Value)),
        _ => [$"{node}"],
    };

    private static string ThisFile([CallerFilePath] string path = "") => path;

    [GeneratedRegex("""
        (?<=(?<refusal>RefusalException\()?)\$?"(?<text>(?:[^"\\\r\n]|\\.)*)"
        """)]
    private static partial Regex Literal();

    // Nor does a player read what is said of a mistake in the code.
    [GeneratedRegex(@"^\s*//.*$|new (Invalid|Argument)\w*Exception\([^;]*;", RegexOptions.Multiline)]
    private static partial Regex Comment();

    [GeneratedRegex(@"\{[^}]*\}")]
    private static partial Regex Part();

    [GeneratedRegex(@"^(SELECT|INSERT|UPDATE|DELETE|WHERE) ")]
    private static partial Regex Query();
}
