/*
 * Checks that a world restored from SQL text still holds what its player left in it. Each case
 * restores one text into a temporary folder, starts a world there, logs in as player 1 and looks
 * for the same city, guild, letter, trade and chat. The texts are the saved files, and one that
 * PlayAsync makes on the spot by playing and then dumping the database with WorldText. What
 * PlayAsync does and what the test asserts must therefore match, and a change to either must still
 * suit the older files.
 */
using System.Text.Json.Nodes;
using Microsoft.Extensions.Time.Testing;
using Tessary.World.Features;
using Tessary.World.Push;

namespace Tessary.World.Tests;

/// <summary>
/// A small world as earlier versions have written it, one in each file beside this. With each release a new one joins them:
/// <c>TESSARY_SAVED_WORLD=$PWD/tests/world/saved/NAME.sql dotnet test --project tests/world --filter-class '*SavedWorldTests'</c>
/// </summary>
public sealed class SavedWorldTests : IDisposable
{
    /// <summary>
    /// Stands in the list of cases among the file names, and selects the world that is played
    /// afresh.
    /// </summary>
    private const string Present = "as the present version writes it";

    private readonly string folder = Directory.CreateTempSubdirectory("tessary-world").FullName;

    /// <summary>
    /// Each read creates a new fake clock with the same start time, so the restored world does not
    /// continue from the time at which the played one ended.
    /// </summary>
    private WorldOptions Options => new()
    {
        DataFolder = folder,
        Clock = new FakeTimeProvider(),
        Seed = 7,
        FirstEvent = "theater_zodiac",
        StartingWorld = StartingWorld.HeadStart,
    };

    public static TheoryData<string> Worlds =>
    [
        Present, .. Directory.GetFiles(WorldText.Folder, "*.sql").Select(file => Path.GetFileName(file)),
    ];

    /// <summary>
    /// The test has disposed of its world by now, so the database is closed before its folder goes.
    /// </summary>
    public void Dispose() => Directory.Delete(folder, recursive: true);

    [Theory]
    [MemberData(nameof(Worlds))]
    public async Task A_player_finds_everything_as_it_was(string saved)
    {
        if (saved == Present)
            WorldText.Restore(folder, await PlayAsync());
        else
            WorldText.Restore(folder, await File.ReadAllTextAsync(Path.Combine(WorldText.Folder, saved)));

        await using var world = await LocalWorld.StartAsync(Options);
        using var client = new WireClient(world.Address);
        // The text of a world contains no passwords, so the login needs a token that the world
        // itself issues.
        var login = (MobileMasterLoginResponseVO)await client.MasterAsync(
            "re-login", new MobileMasterReLoginRequestVO { mid = world.IssueLoginToken(playerId: 1) });
        await client.EnterAsync(login.worlds[0], login.mid);
        var startup = await client.StartupAsync();

        var city = startup.city_map.entities;
        // The trader is the last building that PlayAsync adds, so it must also be the last one in
        // the city.
        Assert.Equal((29, "Y_Humans_Trader_1"), (city.Count, city[^1].cityentity_id));
        Assert.Equal(80_090, (await client.StockAsync())["money"]);
        Assert.Equal("The Keepsakes", startup.guild.name);
        var letters = (await client.AskAsync(new RequestMessageServiceFetchMessages("combined", 0, 10))).ResponseData.messages;
        Assert.Equal("Keep this one.", letters.Single(letter => letter.subject == "A letter").posts[0].post);
        var trades = (await client.AskAsync(new RequestTradeServiceGetOwnPlayerTrades())).ResponseData;
        Assert.Equal("marble", Assert.Single(trades).offer.good_id);
        // The chat, the research and the chapter are read straight from the world's state instead
        // of through the client.
        world.Visit(1, turn =>
        {
            Assert.Equal("Is anybody there?", turn.Shared<ChatRoom>(turn.Player.Fellowship).Lines[0].Text);
            Assert.Contains("trader_s", turn.City.Researched);
            Assert.Equal(1, turn.City.Quests[0].Chapter);
        });
    }

    private async Task<string> PlayAsync()
    {
        // The block ends before the database is read, because disposing of the world saves its
        // time and closes the file.
        await using (var world = await LocalWorld.StartAsync(Options))
        {
            using var client = new WireClient(world.Address);
            await client.RegisterAsync();
            await client.StartupAsync();
            var own = (await client.AskAsync(new RequestGuildServiceCreateGuild(
                "The Keepsakes", "We lose nothing.", "guildbanner01", 0xB50000, "guildicon01", 0xFFFFFF, true, false, "open")))
                .ResponseData;
            var friend = "";
            // The name of the neighbour is fetched inside the visit, since the letter below is
            // addressed by name.
            world.Visit(1, turn =>
            {
                friend = turn.Players.Find(Locals.IdAt(0))!.Name;
                Chat.Receive(turn, new PluginFrame(
                    "chat", "send", $"guild.{own.id}", new JsonObject { ["message"] = "Is anybody there?" }));
                // This building only serves the search for room near (20, 10). The one that is
                // added stands at the place found.
                var trader = new Building(0, Blueprints.Get(People.Humans, "Trader").Id, 20, 10);
                var place = Grid.NearestRoom(turn.City, trader)!.Value;
                turn.City.Add(trader.Blueprint, place.X, place.Y);
            });
            await client.DoAsync(
                new RequestMessageServiceSendMessage(friend, "Keep this one.", "A letter"),
                new RequestTradeServiceCreateTrade(
                    new CityGoodVO { good_id = "marble", value = 10 }, new CityGoodVO { good_id = "steel", value = 10 }));
        }

        var text = WorldText.Of(folder);
        // With the variable set, the run also writes the text to that file, which can then join
        // the saved worlds.
        if (Environment.GetEnvironmentVariable("TESSARY_SAVED_WORLD") is { } file)
            await File.WriteAllTextAsync(file, text);
        // Restore creates the tables anew, which would fail if the played database were still
        // there.
        Directory.Delete(folder, recursive: true);
        return text;
    }
}
