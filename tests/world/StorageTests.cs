/*
 * Tests what becomes of a saved world when its process is killed, its file is damaged or outdated,
 * or the disk is full, and who can read what it stores. xUnit creates the class anew for each
 * test, so each has a folder of its own, which Dispose deletes. Worlds run inside the test through
 * LocalWorld, or through StartProcessAsync where one has to be killed. Tests of bad or old files
 * stop the world first, change the file with Spoil, TurnBack or BreakSeals, and then start again
 * on the same folder.
 */
using System.Diagnostics;
using System.Text;
using System.Text.Json.Nodes;
using Microsoft.Extensions.Time.Testing;
using Tessary.World.Storage;

namespace Tessary.World.Tests;

public sealed class StorageTests : IDisposable
{
    private readonly string folder = Directory.CreateTempSubdirectory("tessary-world").FullName;
    /// <summary>
    /// Holds the processes in the order of their start, so the first is at 0 and the latest at ^1.
    /// </summary>
    private readonly List<Process> processes = [];

    public void Dispose()
    {
        // The processes have to end first, because files they hold open can keep the folder from
        // being deleted.
        processes.ForEach(Kill);
        Directory.Delete(folder, recursive: true);
    }

    [Fact]
    public async Task A_world_killed_in_the_middle_of_its_work_loses_nothing_and_books_nothing_twice()
    {
        var address = await StartProcessAsync();
        using var client = new WireClient(address);
        await client.RegisterAsync();
        var money = (await client.StockAsync())["money"];
        // Spreads 75 trails over five columns and fifteen rows, so that none overlap. Cell 7, for
        // example, lands at x 27 and y 1.
        var requests = Enumerable.Range(0, 75)
            .Select(cell => new RequestCityMapServicePlaceBuilding("S_Humans_Trail", 25 + cell % 5, cell / 5)).ToList();

        // Sends all requests without waiting in between. The double await below takes the first
        // task to finish and then its answer, so the kill comes while others may still be under
        // way.
        var sent = requests.ConvertAll(client.AskAsync);
        var answered = await await Task.WhenAny(sent);
        Kill(processes[0]);
        // Waits until no request is running any more, and ignores those that failed with the
        // process. The cast is needed because SuppressThrowing is not allowed on a task with a
        // result.
        await ((Task)Task.WhenAll(sent)).ConfigureAwait(
            ConfigureAwaitOptions.SuppressThrowing | ConfigureAwaitOptions.ContinueOnCapturedContext);
        // The new process gets another port, so only the address in the URL changes while the
        // client keeps its session.
        client.WorldUrl = client.WorldUrl.Replace(address, await StartProcessAsync());

        Assert.Contains((await client.StartupAsync()).city_map.entities, entity => entity.id == answered.ResponseData[0].id);
        // Sends all 75 again, including those booked before the kill. Each may cost its 10 only
        // once, 750 in all, and the 19 entities of the new city must have grown to 94.
        await client.DoAsync([.. requests]);
        Assert.Equal(money - 75 * 10, (await client.StockAsync())["money"]);
        Assert.Equal(19 + 75, (await client.StartupAsync()).city_map.entities.Count);
    }

    [Fact]
    public async Task A_first_start_that_ends_in_the_middle_leaves_no_damaged_world()
    {
        // Not awaited, because the address may never be printed. The process is in the list
        // nevertheless, since StartProcessAsync adds it before its first await.
        var start = StartProcessAsync();
        while (!File.Exists(Path.Combine(folder, Database.FileName)))
            await Task.Yield();
        Kill(processes[0]);
        // WhenAny waits for the end of the start without rethrowing its failure, which is expected
        // if the output ended before the address came.
        await Task.WhenAny(start);

        await using var world = await LocalWorld.StartAsync(new() { DataFolder = folder });
    }

    [Fact]
    public async Task A_folder_has_one_world_at_a_time()
    {
        var options = new WorldOptions { DataFolder = folder };
        await using (await LocalWorld.StartAsync(options))
            Assert.Contains("Quit that", (await Assert.ThrowsAsync<IOException>(() => LocalWorld.StartAsync(options))).Message);
        // The folder must be free again once the first world is disposed.
        await using var next = await LocalWorld.StartAsync(options);
    }

    [Fact]
    public async Task No_password_or_token_reaches_the_disk()
    {
        string[] secrets;
        await using (var world = await LocalWorld.StartAsync(new() { DataFolder = folder }))
        {
            using var client = new WireClient(world.Address);
            await client.RegisterAsync();
            var passcode = (await client.AskAsync(new RequestMobileServiceGetSocketInfo())).ResponseData.token;
            await client.DoAsync(new RequestMobileServiceConvertGuest("me@home.example", "my own secret"));
            secrets =
                [client.Password, client.Guest.mid, client.Session.sid, client.Session.csrfToken, passcode, "my own secret"];
        }

        // Latin-1 turns each byte into one character, so plain text can be found even among binary
        // data. The files are read after the world has stopped and written everything.
        var stored = string.Concat(Directory.GetFiles(folder).Select(file => File.ReadAllText(file, Encoding.Latin1)));
        // Finding the mail address proves that the search works on these files, without which the
        // missing secrets would mean little.
        Assert.Contains("me@home.example", stored);
        Assert.All(secrets, secret => Assert.DoesNotContain(secret, stored, StringComparison.Ordinal));
    }

    /// <summary>
    /// With null, the file remains a sealed database of version 999. With a number, it is replaced
    /// by that many letters, where 0 leaves it empty.
    /// </summary>
    [Theory]
    [InlineData(null)]
    [InlineData(0)]
    [InlineData(3000)]
    [InlineData(5000)]
    public async Task A_file_from_the_future_or_a_damaged_one_is_named_and_left_alone(int? damagedBytes)
    {
        var file = Path.Combine(folder, Database.FileName);
        using (var database = new Database(folder))
        {
            database.Execute("PRAGMA user_version = 999");
            Seals.SealTables(database);
        }

        if (damagedBytes is { } length)
            File.WriteAllText(file, new string('x', length));
        var before = File.ReadAllBytes(file);

        // Accepts subclasses of IOException too, so the cases may fail with different types.
        var failure = await Assert.ThrowsAnyAsync<IOException>(() => LocalWorld.StartAsync(new() { DataFolder = folder }));

        Assert.Contains(file, failure.Message);
        Assert.Equal(before, File.ReadAllBytes(file));
    }

    [Fact]
    public void A_full_disk_is_named_and_costs_only_the_work_it_had_no_room_for()
    {
        using var database = new Database(folder);
        // SQLite then refuses to let the file grow beyond 40 pages, which acts like a full disk.
        // With its default pages of 4096 bytes, that is 163,840 bytes, far less than the first
        // write needs.
        database.Execute("PRAGMA max_page_count = 40");
        void Write(int bytes) => database.Transact(
            () => database.Execute("INSERT INTO documents VALUES ('', '', $1, $2)", bytes, new byte[bytes]));

        Assert.Throws<DiskFullException>(() => Write(1_000_000));
        Write(10);

        // The id is the number of bytes written, so a lone 10 shows that the big write left no row
        // and that the database still worked afterwards.
        Assert.Equal([10], database.All("SELECT id FROM documents", row => row.GetInt32(0)));
    }

    [Fact]
    public void A_request_that_is_still_running_when_the_world_stops_is_given_up()
    {
        // Disposed by hand, so that Transact meets a database that is already closed. It must
        // report a cancellation and not a disposed object.
        var database = new Database(folder);
        database.Dispose();

        Assert.Throws<OperationCanceledException>(() => database.Transact(() => { }));
    }

    [Fact]
    public async Task A_file_of_the_first_version_is_played_on()
    {
        await using (var world = await LocalWorld.StartAsync(
            new() { DataFolder = folder, StartingWorld = StartingWorld.Advanced }))
        {
            using var founder = new WireClient(world.Address);
            await founder.RegisterAsync();
        }

        using (var database = new Database(folder))
            database.Transact(() => TurnBack(database));

        // Names no starting world, so the large city counted below has to come from the converted
        // file.
        await using var later = await LocalWorld.StartAsync(new() { DataFolder = folder });
        using var client = new WireClient(later.Address);
        // Logs in with a token that the world issues for player 1, the only one who registered.
        var login = (MobileMasterLoginResponseVO)await client.MasterAsync(
            "re-login", new MobileMasterReLoginRequestVO { mid = later.IssueLoginToken(playerId: 1) });
        await client.EnterAsync(login.worlds[0], login.mid);
        Assert.InRange((await client.StartupAsync()).city_map.entities.Count, 101, 2000);
        await client.DoAsync(new RequestCityMapServiceUpdate());
    }

    [Fact]
    public async Task Worlds_that_markets_had_to_themselves_become_one()
    {
        await using (var world = await LocalWorld.StartAsync(new() { DataFolder = folder }))
        {
            // The order decides the ids: players 1 and 2 belong to the first market and player 3
            // to the other, which the SQL below relies on.
            foreach (var market in new[] { "us", "us", "de" })
            {
                using var founder = new WireClient(world.MarketAddress(market));
                await founder.RegisterAsync();
                await founder.StartupAsync();
            }
        }

        using (var database = new Database(folder))
        {
            database.Transact(() => database.Execute(
                """
                UPDATE cities SET world = iif(player_id = 3, 'de1', 'us1');
                UPDATE documents SET world = iif(kind = 'Player' AND id = 3, 'de1', 'us1');
                DROP TABLE news;
                """));
            BreakSeals(database, version: 2);
        }

        await using var later = await LocalWorld.StartAsync(new() { DataFolder = folder });
        using var german = new WireClient(later.MarketAddress("de"));
        var login = (MobileMasterLoginResponseVO)await german.MasterAsync(
            "re-login", new MobileMasterReLoginRequestVO { mid = later.IssueLoginToken(playerId: 3) });
        await german.EnterAsync(login.worlds[0], login.mid);
        Assert.Equal(["de1"], login.playerWorlds);
        Assert.NotEmpty((await german.StartupAsync()).city_map.entities);
        // The player from the one former world must find a player from the other by name, which
        // works only if both now share a world.
        Assert.Equal(
            "Settler1", (await german.AskAsync(new RequestOtherPlayerServiceSearchPlayerByName("Settler1")))
                .ResponseData.playerName);
    }

    [Theory]
    [InlineData(Damage.Emptied)]
    [InlineData(Damage.Cut)]
    [InlineData(Damage.Overwritten)]
    [InlineData(Damage.Deleted)]
    [InlineData(Damage.BrokenCity)]
    public async Task Whatever_becomes_of_its_file_the_world_goes_on_from_its_copy(Damage damage)
    {
        var clock = new FakeTimeProvider();
        var options = new WorldOptions { DataFolder = folder, Clock = clock };
        int player;
        await using (var world = await LocalWorld.StartAsync(options))
        {
            // Who takes long to choose a people is no worse off.
            clock.Advance(TimeSpan.FromMinutes(1));
            using var client = new WireClient(world.Address);
            await client.RegisterAsync();
            await client.StartupAsync();
            player = client.Guest.playerId;
            // The world makes its copy in the background by the fake clock. Time is therefore
            // moved on in small steps, with a yield after each so that the work can run, until a
            // copy exists.
            while (new WorldCopies(folder).MadeAt is null)
            {
                clock.Advance(TimeSpan.FromSeconds(20));
                await Task.Yield();
            }
        }

        Spoil(Path.Combine(folder, Database.FileName), damage);
        // The first start only reports the damage and names a copy. Nothing is replaced until
        // GoOnFromCopy is called.
        var failure = await Assert.ThrowsAsync<DamagedWorldException>(() => LocalWorld.StartAsync(options));
        Assert.NotNull(failure.CopyFrom);
        Assert.Contains("Um mit ihrer Kopie weiterzuspielen, starte noch einmal.", LocalWorld.InGerman(failure.Message));
        LocalWorld.GoOnFromCopy(folder);

        await using var restored = await LocalWorld.StartAsync(options);
        var buildings = 0;
        // Looks up the player who registered before the damage, so a fresh world in place of the
        // copy would not pass.
        restored.Visit(player, turn => buildings = turn.City.Buildings.Count);
        Assert.True(buildings > 0);
        // The damaged file is set aside under another name, except where it was deleted and there
        // is nothing to keep.
        Assert.Equal(damage != Damage.Deleted, File.Exists(Path.Combine(folder, Database.FileName + ".damaged")));
    }

    [Fact]
    public async Task A_folder_in_which_nothing_can_be_written_holds_no_damaged_world()
    {
        await using (await LocalWorld.StartAsync(new() { DataFolder = folder }))
            new WorldCopies(folder).Make();
        // A directory of this name keeps the world from creating its draft file, whatever rights
        // the user running the test has.
        Directory.CreateDirectory(Path.Combine(folder, Database.FileName + ".draft"));

        // ThrowsAsync demands exactly IOException, so a DamagedWorldException would fail the test.
        var failure = await Assert.ThrowsAsync<IOException>(() => LocalWorld.StartAsync(new() { DataFolder = folder }));

        Assert.Contains("probably intact", failure.Message);
    }

    [Fact]
    public async Task Nobody_else_on_the_computer_can_read_the_world_or_its_copies()
    {
        // Unix file modes are not supported on Windows, so nothing is checked there.
        if (OperatingSystem.IsWindows())
            return;

        // Older versions of the game have left files that everybody can read, as this test does after the first start.
        for (var start = 0; start < 2; start++)
        {
            await using var world = await LocalWorld.StartAsync(new() { DataFolder = folder });
            new WorldCopies(folder).Make();
            foreach (var file in Directory.GetFiles(folder, Database.FileName + "*"))
            {
                Assert.Equal(UnixFileMode.UserRead | UnixFileMode.UserWrite, File.GetUnixFileMode(file));
                File.SetUnixFileMode(file, UnixFileMode.UserRead | UnixFileMode.UserWrite | UnixFileMode.OtherRead);
            }
        }
    }

    [Fact]
    public async Task A_damaged_world_never_takes_the_place_of_its_good_copy()
    {
        await using (await LocalWorld.StartAsync(new() { DataFolder = folder }))
            new WorldCopies(folder).Make();
        var file = Path.Combine(folder, Database.FileName);
        var good = File.ReadAllBytes(file + ".copy");
        // Leaves the first 4096 bytes as they were, so Make must look further than the beginning
        // of the file to notice.
        Spoil(file, Damage.Overwritten);

        Assert.Throws<IOException>(new WorldCopies(folder).Make);

        Assert.Equal(good, File.ReadAllBytes(file + ".copy"));
    }

    [Fact]
    public async Task A_copy_that_another_program_holds_open_costs_no_copy()
    {
        await using (await LocalWorld.StartAsync(new() { DataFolder = folder }))
        {
        }

        // A directory in the place of the copy cannot be overwritten like a file, so Make has to
        // put its copy elsewhere.
        Directory.CreateDirectory(Path.Combine(folder, Database.FileName + ".copy"));

        new WorldCopies(folder).Make();

        Assert.NotNull(new WorldCopies(folder).MadeAt);
    }

    [Fact]
    public async Task Whatever_is_damaged_at_random_the_player_goes_on_playing()
    {
        using var world = await SpoiledWorld.FoundAsync();
        // TryAsync returns a text with the seed and the damage if something went wrong, so
        // Assert.Null shows which seed to repeat.
        for (var seed = 0; seed < 25; seed++)
            Assert.Null(await world.TryAsync(seed));

        // Guards against damage so mild that restoring is hardly ever put to the test.
        Assert.True(world.Restored > 5);
    }

    /// <summary>
    /// Turns the database back into the first version: strips the city of newer properties, drops
    /// later tables and seals, and gives a column its old name. Single expects just one city, and
    /// the update has no condition for the same reason.
    /// </summary>
    private static void TurnBack(Database database)
    {
        string[] known =
        [
            "Race", "IsTutorialPending", "Stock", "Buildings", "LastBuildingId", "Orders", "Land", "Expansions", "Invested",
            "Researched", "KnowledgeDue", "PackagesBought", "BoostedGoods", "Provinces", "Settings",
        ];
        var city = JsonNode.Parse(database.Single("SELECT state FROM cities", row => row.GetFieldValue<byte[]>(0)))!.AsObject();
        // ToList is needed, because removing properties while enumerating them would throw.
        foreach (var newer in city.Select(property => property.Key).Except(known).ToList())
            city.Remove(newer);
        database.Execute("UPDATE cities SET state = $1", Encoding.UTF8.GetBytes(city.ToJsonString()));
        database.Execute("DROP TABLE documents; DROP TABLE news; DROP TABLE origin");
        BreakSeals(database, version: 1);
        database.Execute("ALTER TABLE cities RENAME COLUMN player_id TO account_id");
    }

    /// <summary>
    /// Removes the digest column from each table that is left, so callers first drop the tables
    /// their version did not have. SQLite's own tables are skipped, and a table without the column
    /// would make the statement fail.
    /// </summary>
    private static void BreakSeals(Database database, int version)
    {
        database.Execute("DROP TABLE present");
        foreach (var table in database.All(
            "SELECT name FROM sqlite_schema WHERE type = 'table' AND name NOT LIKE 'sqlite%'", row => row.GetString(0)))
            database.Execute($"ALTER TABLE {table} DROP COLUMN digest");
        database.Execute($"PRAGMA application_id = 0; PRAGMA user_version = {version}");
    }

    private static void Kill(Process process)
    {
        process.Kill();
        // Kill does not wait for the end, and until then the process may still hold its files.
        process.WaitForExit();
    }

    /// <summary>
    /// Port 0 lets the system choose a free port, so the address is taken from the last word of the
    /// first line printed. If the process ends before that, there is no line and the method throws.
    /// </summary>
    private async Task<string> StartProcessAsync()
    {
        string[] arguments = [typeof(LocalWorld).Assembly.Location, "--port", "0", "--data", folder];
        processes.Add(Process.Start(new ProcessStartInfo("dotnet", arguments) { RedirectStandardOutput = true })!);
        return (await processes[^1].StandardOutput.ReadLineAsync())!.Split(' ')[^1];
    }

    public enum Damage
    {
        Emptied,
        Cut,
        Overwritten,
        Deleted,
        BrokenCity,
    }

    private static void Spoil(string file, Damage damage)
    {
        var bytes = File.ReadAllBytes(file);
        switch (damage)
        {
            case Damage.Emptied:
                File.WriteAllBytes(file, []);
                break;
            case Damage.Cut:
                File.WriteAllBytes(file, bytes[..(bytes.Length / 2)]);
                break;
            case Damage.Overwritten:
                // Overwrites everything after the first 4096 bytes, and needs a file at least that
                // long.
                Array.Fill(bytes, (byte)7, 4096, bytes.Length - 4096);
                File.WriteAllBytes(file, bytes);
                break;
            case Damage.Deleted:
                File.Delete(file);
                break;
            case Damage.BrokenCity:
                // Finds the city's JSON among the raw bytes and flips the lowest bit of the
                // quotation mark after the brace, which becomes a number sign (0x22 to 0x23). The
                // length of the file stays the same, but the city can no longer be parsed.
                var city = bytes.AsSpan().IndexOf("{\"Race\""u8);
                bytes[city + 1] ^= 1;
                File.WriteAllBytes(file, bytes);
                break;
        }
    }
}
