using SkiaSharp;
using Tessary.Client.Game.Buildings.Configs;
using Tessary.Client.Game.City.Views;
using Tessary.Client.Game.City.Views.Effects;
using Tessary.Client.Game.City.Views.Looks;

namespace Tessary.Client.Tests.Game;

public sealed class BuildingsAtWorkTests
{
    [Fact]
    public void Every_look_of_every_kind_moves_while_it_works_and_rests_when_it_does_not()
    {
        using var host = new HeadlessHost { Stage = { ScreenSize = new Vector2(120, 120) } };
        var camera = new Node("camera").Add<Camera>();
        var building = new Node("building").Add<BuildingPicture>();
        List<string> still = [], restless = [];
        foreach (var path in Sprite.PathsIn(host.Stage.Assets, "city/buildings"))
        {
            if (path.EndsWith("_shadow") || path.EndsWith("_still") || path.EndsWith("_moving"))
                continue;
            building.Show(host.Stage.Assets.Load<Sprite>(path), number: 1);
            (camera.Node.Position, camera.OrthographicSize) = (building.Bounds.Center, building.Bounds.Size.Length() / 2);
            building.IsWorking = true;
            if (!Moves())
                still.Add(path);
            building.IsWorking = false;
            host.TakePicture().Dispose();
            host.RunFor(2);
            if (Moves())
                restless.Add(path);
        }

        Assert.Empty(still);
        Assert.Empty(restless);

        // What has just come is drawn a little differently than what rests.
        bool Moves()
        {
            host.TakePicture().Dispose();
            using var before = host.TakePicture();
            host.RunFor(0.7);
            using var after = host.TakePicture();
            return !before.GetPixelSpan().SequenceEqual(after.GetPixelSpan());
        }
    }

    [Theory]
    [InlineData("H_Elves_Townhall_3", false)] // its fountain runs dry
    [InlineData("G_Elves_Planks_2", true)]
    public void At_rest_only_what_belongs_to_a_building_is_left_of_what_moves(string name, bool isLeft)
    {
        using var host = new HeadlessHost { Stage = { ScreenSize = new Vector2(120, 120) } };
        new Node("camera").Add<Camera>();
        var building = new Node("building").Add<BuildingPicture>();
        building.Show(host.Stage.Assets.Load<Sprite>("city/buildings/" + name), number: 1);
        List<bool> seen = [];
        foreach (var isWorking in new[] { false, true, false })
        {
            building.IsWorking = isWorking;
            host.TakePicture().Dispose();
            host.RunFor(2);
            seen.Add(building.Moving is not null);
        }

        Assert.Equal([isLeft, true, isLeft], seen);
    }

    [Fact]
    public void A_frame_that_is_turned_on_to_the_next_one_looks_like_it()
    {
        using var host = new HeadlessHost { Stage = { ScreenSize = new Vector2(300, 300) } };
        var camera = new Node("camera").Add<Camera>();
        var shown = new Node("frame").Add<Placed>();
        var turning = Sprite.PathsIn(host.Stage.Assets, "city/buildings").Where(path => path.EndsWith("_moving"))
            .Select(path => host.Stage.Assets.Load<Sprite>(path)!)
            .Where(film => film.Frames.Any(frame => frame.Turn is not null));
        List<string> wrong = [];
        foreach (var film in turning)
        {
            var bounds = film.Frames[0].Bounds;
            (camera.Node.Position, camera.OrthographicSize) = (bounds.Center, bounds.Size.Length() / 2);
            var (turned, still) = (0L, 0L);
            for (var i = 0; i < film.Frames.Count; i++)
            {
                if (film.Frames[i].Turn is not { } turn)
                    continue;
                using SKBitmap next = Show(film.Frames[(i + 1) % film.Frames.Count], Matrix3x2.Identity),
                    now = Show(film.Frames[i], Matrix3x2.Identity), onward = Show(film.Frames[i], turn);
                turned += Difference(onward, next);
                still += Difference(now, next);
            }

            if (turned > 0.6 * still)
                wrong.Add($"{film.Name} {(float)turned / still:0.00}");
        }

        Assert.Empty(wrong);

        SKBitmap Show(Sprite frame, Matrix3x2 placement)
        {
            (shown.Sprite, shown.Placement) = (frame, placement);
            return host.TakePicture();
        }

        static long Difference(SKBitmap one, SKBitmap other)
        {
            ReadOnlySpan<byte> a = one.GetPixelSpan(), b = other.GetPixelSpan();
            var sum = 0L;
            for (var i = 0; i < a.Length; i++)
                sum += Math.Abs(a[i] - b[i]);
            return sum;
        }
    }

    [Fact]
    public void Nothing_shows_through_the_sails_of_a_mill_that_fades()
    {
        using var host = new HeadlessHost { Stage = { ScreenSize = new Vector2(300, 300) } };
        var (mill, _) = ShowMill(host, "A_All_PigmentMill_1");
        host.TakePicture().Dispose();
        using var solid = host.TakePicture();
        mill.Material = new Material { Opacity = 0.5f };
        using var faded = host.TakePicture();

        // On black, half as opaque is half as bright.
        var differences = solid.Pixels.Zip(faded.Pixels, static (before, after) => Math.Abs(before.Green - 2 * after.Green));
        Assert.InRange(differences.Max(), 0, 6);
    }

    [Fact]
    public void The_rim_of_a_chosen_mill_turns_with_its_sails()
    {
        using var host = new HeadlessHost { Stage = { ScreenSize = new Vector2(300, 300) } };
        new Node("glow", ShowMill(host).Mill.Node).Add<SelectionGlow>();
        host.TakePicture().Dispose();
        for (var moment = 0; moment < 4; moment++)
        {
            host.RunFor(0.5);
            using SKBitmap picture = host.TakePicture(), samePicture = host.TakePicture();
            Assert.True(picture.GetPixelSpan().SequenceEqual(samePicture.GetPixelSpan()));
        }
    }

    [Fact]
    public void A_turning_sail_can_be_tapped_where_it_is_seen()
    {
        using var host = new HeadlessHost { Stage = { ScreenSize = new Vector2(300, 300) } };
        var (mill, camera) = ShowMill(host);
        for (var moment = 0; moment < 4; moment++)
        {
            using var picture = host.TakePicture();
            var wrong = from x in Enumerable.Range(0, 300)
                        from y in Enumerable.Range(0, 300)
                        let seen = picture.GetPixel(x, y)
                        let brightness = seen.Red + seen.Green + seen.Blue
                        where brightness is 0 or > 400
                            && mill.Covers(camera.ScreenToWorld(new Vector2(x + 0.5f, 299.5f - y))) != brightness > 0
                        select (x, y);

            // A soft edge may be drawn a little beside it.
            Assert.InRange(wrong.Count(), 0, 50);
            host.RunFor(0.5);
        }
    }

    [Fact]
    public void A_house_moves_until_its_coins_are_ready_and_again_when_they_are_collected_but_not_while_it_is_cut_off()
    {
        using var mayor = new Mayor();
        var house = mayor.First(CityEntityType.RESIDENTIAL);
        List<bool> seen = [IsWorking()];
        mayor.Wait(24 * 3600);
        seen.Add(IsWorking());
        mayor.Collect(house);
        seen.Add(IsWorking());
        mayor.Move(house, 26, 8);
        mayor.AwaitAnswers();
        seen.Add(IsWorking());
        Assert.Equal([true, false, true, false], seen);

        bool IsWorking() => mayor.Client.Find<CityMapView>().GetView(house)!.Node.GetInChildren<BuildingPicture>()!.IsWorking;
    }

    private static (BuildingPicture Mill, Camera Camera) ShowMill(HeadlessHost host, string name = "G_Humans_MagicDust_1")
    {
        var mill = new Node("mill").Add<BuildingPicture>();
        mill.Show(host.Stage.Assets.Load<Sprite>("city/buildings/" + name), number: 1);
        mill.IsWorking = true;
        var camera = new Node("camera").Add<Camera>();
        (camera.Node.Position, camera.OrthographicSize) = (mill.Bounds.Center, mill.Bounds.Size.Length() / 2);
        return (mill, camera);
    }

    private sealed class Placed : SpriteRenderer
    {
        public Matrix3x2 Placement { get; set; }

        protected override void Draw(Painter painter) => painter.DrawSprite(Sprite!, Placement, Color);
    }
}
