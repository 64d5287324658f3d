using Tessary.World.Features;

namespace Tessary.World.Tests.Features;

public sealed class PlayersTests() : WorldTest(StartingWorld.AfterTutorial)
{
    private static readonly Locals Locals = new(seed: 7);

    [Fact]
    public void Nobody_in_a_small_fellowship_has_the_face_of_another()
    {
        var small = Locals.FellowshipIds.Select(id => Locals.FindFellowship(id)!.Members.Keys)
            .Where(members => members.Count is > 1 and < 8);
        Assert.NotEmpty(small);
        Assert.All(small, members => Assert.Distinct(members.Select(id => Locals.Find(id)!.Portrait)));
    }

    [Fact]
    public void The_name_of_each_fellowship_is_short_enough_to_be_saved_again_in_both_languages() => Assert.All(
        Locals.Names, name => Assert.InRange(Math.Max(name.English.Length, name.German.Length), 1, FellowshipProfile.MaxName));

    [Fact]
    public void A_fellowships_symbol_stands_out_from_its_banner()
    {
        uint[] dark = [0xB50000, 0x0D44AC, 0x494949];
        Assert.All(Locals.FellowshipIds.Select(id => Locals.FindFellowship(id)!.Banner), banner =>
        {
            Assert.NotEqual(banner.shapeColor, banner.symbolColor);
            Assert.False(dark.Contains(banner.shapeColor) && dark.Contains(banner.symbolColor));
        });
    }

    [Fact]
    public void The_seed_brings_people_of_both_kinds_at_all_stages_in_fellowships_of_which_one_is_full()
    {
        var players = Locals.Ids.Select(id => Locals.Find(id)!).ToList();

        Assert.All(People.Both, people => Assert.InRange(players.Count(each => each.Race == people.Id), 100, 220));
        Assert.Equal(Enumerable.Range(1, 21), players.Select(player => player.Chapter).Distinct().Order());
        Assert.Equal(players.Count, players.Select(player => player.Site).Distinct().Count());
        Assert.All(Locals.FellowshipIds.Select(id => Locals.FindFellowship(id)!), fellowship =>
        {
            Assert.InRange(fellowship.Members.Count, 1, Fellowship.MaxMembers);
            Assert.Single(fellowship.Members.Values, role => role == Fellowship.Archmage);
            Assert.All(fellowship.Members.Keys, id => Assert.Equal(fellowship.Id, Locals.Find(id)!.Fellowship));
        });
        Assert.Single(Locals.FellowshipIds, id => !Membership.HasRoom(Locals.FindFellowship(id)!));
        Assert.Equal(players.Select(player => player.Name), new Locals(7).Ids.Select(id => new Locals(7).Find(id)!.Name));
    }

    [Fact]
    public void Their_cities_keep_the_rules_and_grow_with_the_chapter()
    {
        var sizes = new List<double>();
        foreach (var chapters in Enumerable.Range(1, 21).Chunk(7))
        {
            sizes.Add(chapters.Average(chapter =>
            {
                var city = LocalCity.Build(People.Both[chapter % 2], chapter, seed: chapter, now: 1_000_000);
                Assert.True(Census.Of(city) is { FreePopulation: >= 0, FreeCulture: >= 0 }, $"{chapter}: {Census.Of(city)}");
                Assert.All(
                    city.Buildings, each => Assert.True(Grid.HasRoom(city, each.Blueprint, each.X, each.Y, except: each)));
                Assert.InRange(Research.ChapterOf(city), 1, chapter);
                return city.Buildings.Sum(building => building.Blueprint.Level);
            }));
        }

        Assert.Equal(sizes.Order(), sizes);
    }

    [Fact]
    public async Task A_persons_city_and_that_of_a_local_are_met_alike()
    {
        var (first, second) = (await NewPlayerAsync(), await NewPlayerAsync("elves"));
        await first.StartupAsync();
        await second.StartupAsync();

        var seen = new List<Player?>();
        World.Visit(first.Guest.playerId, turn =>
        {
            var others = turn.Players.Ranked().Select(each => turn.Players.Find(each.Id)!).ToList();
            Assert.Equal(Locals.Count + 2, others.Count);
            var other = turn.Players.Find(second.Guest.playerId)!;
            foreach (var player in (Player[])[other, others[0], others[^1], turn.Player])
            {
                var (column, row) = turn.Players.CellOf(player);
                Assert.Same(player, turn.Players.At(column, row));
                Assert.Same(player, turn.Players.Find(player.Name.ToUpperInvariant()));
                Assert.Equal(player.Race, turn.For(player.Id).City.Race);
                Assert.Equal(player.Name, turn.For(player.Id).Account.Name);
                Assert.Equal(
                    player.HasWonder, turn.For(player.Id)
                        .City.Buildings.Exists(building => building.Blueprint.Role == Role.Wonder));
                seen.Add(player);
            }

            Assert.Equal((0, 0), turn.Players.CellOf(turn.Player));
            Assert.Equal(Enumerable.Range(1, others.Count), others.Select(turn.Players.RankOf));
        });
        Assert.Equal(4, seen.Count);
    }

    [Fact]
    public async Task What_touches_a_local_is_kept_and_nothing_else()
    {
        var player = await NewPlayerAsync();
        var local = Locals.Ids.First();
        var money = 0;

        World.Visit(player.Guest.playerId, turn => _ = turn.For(local).City);
        World.Visit(player.Guest.playerId, turn =>
        {
            Assert.Null(turn.For(local).City.Settings);
            money = turn.For(local).City.Stock["premium"];
            turn.For(local).City.Stock.Add("premium", 5);
            turn.Players.Join(turn.Players.Find(local)!, 3);
        });
        World.Visit(player.Guest.playerId, turn =>
        {
            Assert.Equal(money + 5, turn.For(local).City.Stock["premium"]);
            Assert.Contains(local, turn.Players.FindFellowship(3)!.Members.Keys);
            Assert.Equal(3, turn.Players.Find(local)!.Fellowship);
        });
    }

    [Fact]
    public async Task Nobody_can_take_a_locals_name()
    {
        var player = await NewPlayerAsync();
        var name = Locals.Find(Locals.Ids.First())!.Name;

        RefusalIn(await player.SendAsync(new RequestMobileServiceRenameGuest(name.ToLowerInvariant())));
    }

    [Fact]
    public async Task The_ranking_finds_a_name_that_is_typed_without_its_accents()
    {
        Assert.SkipUnless("e\u0301".Normalize() == "\u00e9", "Needs the system's data about languages.");
        var player = await NewPlayerAsync();
        await player.StartupAsync();
        await player.DoAsync(new RequestMobileServiceRenameGuest("İbrahim"));

        var found = await player.AskAsync(new RequestRankingServiceGetRankingList("player", 0, 10, "ibrahim"));

        Assert.Equal(["İbrahim"], found.ResponseData.rankings.Cast<PlayerRankingVO>().Select(each => each.player.name));
    }

    [Fact]
    public void Every_place_on_the_map_is_one_and_the_same_from_everywhere()
    {
        int[] from = [0, 1, 5, 18, 19, 700];
        foreach (var home in from)
        {
            var cells = Enumerable.Range(0, 800).Select(site => Sites.CellOf(site, home)).ToList();
            Assert.Equal(800, cells.Distinct().Count());
            Assert.All(cells, cell => Assert.Equal(0, (cell.Row - (cell.Column & 1)) % 3));
            Assert.Equal(Enumerable.Range(0, 800), cells.Select(cell => Sites.At(cell.Column, cell.Row, home)!.Value));
        }

        Assert.Null(Sites.At(1, 0, 0));
        Assert.Null(Sites.At(int.MaxValue, int.MinValue, 0));
    }
}
