using SkiaSharp;
using Tessary.Platform.Tests.Ui;

namespace Tessary.Platform.Tests.Drawing;

public sealed class WorldTests : ScreenTest
{
    private const string Red = """SpriteRenderer sprite="dot" color="#ff0000" """;
    private const string Green = """SpriteRenderer sprite="dot" color="#00ff00" """;

    public WorldTests() => Files.With("sprites/dot.png", Png(40, 40, (_, _) => SKColors.White));

    [Theory]
    [InlineData($"""<{Green} /><{Red} />""")]
    [InlineData($"""<{Red} sorting-order="1" depth="5" /><{Green} />""")]
    [InlineData($"""<{Red} depth="-1" /><{Green} />""")]
    [InlineData($"""<{Red} /><{Green} sorting-layer="Ground" sorting-order="9" />""")]
    [InlineData($"""<{Red} sorting-order="2" /><SortingGroup sorting-order="1"><{Green} sorting-order="9" /></SortingGroup>""")]
    [InlineData($"""<SortingGroup><{Red} sorting-order="1" /><{Green} /></SortingGroup>""")]
    [InlineData($"""<{Red} /><{Green} layer="3" />""")]
    [InlineData($"""<{Red} sorting-order="1" /><Canvas mode="world" size="1 1"><Image color="#00ff00" /></Canvas>""")]
    [InlineData($"""<Canvas mode="world" size="1 1" sorting-order="1"><Image color="#ff0000" /></Canvas><{Green} />""")]
    [InlineData($"""<Camera depth="0" Camera.depth="1" culling-mask="8" /><{Red} layer="3" /><{Green} sorting-order="9" />""")]
    public void Red_lies_on_top(string markup)
    {
        ShowWorld(markup);
        Assert.Equal("FF0000", Colors("100 50"));
    }

    [Fact]
    public void The_order_follows_changes()
    {
        ShowWorld($"""<SortingGroup><{Green} name="green" sorting-order="9" /></SortingGroup><{Red} sorting-order="2" />""");
        Assert.Equal("FF0000", Colors("100 50"));
        The<SortingGroup>().Enabled = false;
        Assert.Equal("00FF00", Colors("100 50"));
        The<SpriteRenderer>("green").SortingOrder = 1;
        Assert.Equal("FF0000", Colors("100 50"));
    }

    [Fact]
    public void A_sprite_of_a_sheet_hangs_on_its_anchor_where_the_camera_says()
    {
        Files.With("sprites/sprites.json", """
            { "right": { "file": "quad.png", "rect": [10, 0, 10, 20], "anchor": [0, 20], "pixelsPerUnit": 50 } }
            """);
        ShowWorld("""<SpriteRenderer sprite="right" position="3 2" />""");
        var camera = The<Camera>();
        camera.Node.Position = new Vector2(2.5f, 2.25f);

        Assert.Equal(new Vector2(150, 25), camera.WorldToScreen(new Vector2(3, 2)));
        Assert.Equal(new Vector2(3, 2), camera.ScreenToWorld(new Vector2(150, 25)));
        Assert.Equal("FFFFFF 00FF00 000000 000000 000000", Colors("155 25, 165 64, 149 30, 155 24, 170 30"));
        Assert.Equal(["dot", "right"], Sprite.PathsIn(Host.Stage.Assets, ""));
    }

    [Fact]
    public void The_cameras_focus_lies_anywhere_on_the_screen()
    {
        ShowWorld($"<{Red} />");
        var camera = The<Camera>();
        camera.Focus = new Vector2(0.25f, 0.7f);

        Assert.Equal("FF0000 000000", Colors("50 70, 100 50"));
        Assert.Equal(new Vector2(50, 70), camera.WorldToScreen(Vector2.Zero));
        Assert.Equal(Vector2.Zero, camera.ScreenToWorld(new Vector2(50, 70)));
    }

    [Theory]
    [InlineData(1, 0, 1, "4C4C4C")]
    [InlineData(0, 0.2f, 1, "FF3333")]
    [InlineData(0, 0, 0.4f, "660000")]
    public void A_material_changes_the_colours(float desaturate, float highlight, float opacity, string color)
    {
        ShowWorld($"<{Red} />");
        The<SpriteRenderer>().Material = new Material { Desaturate = desaturate, Highlight = highlight, Opacity = opacity };
        Assert.Equal(color, Colors("100 50"));
    }

    [Fact]
    public void Fine_patterns_turn_grey_from_afar_and_do_not_flicker()
    {
        Files.With("sprites/fine.png", Png(256, 256, (x, _) => x % 4 == 0 ? SKColors.White : SKColors.Black));
        ShowWorld("""<SpriteRenderer sprite="fine" scale="0.11" />""");
        using var picture = Host.TakePicture();
        Assert.All(Enumerable.Range(90, 20), x => Assert.InRange(picture.GetPixel(x, 50).Red, 60, 68));
    }

    [Fact]
    public void Tiles_stand_upright_and_end_with_their_area()
    {
        ShowWorld("""<TiledRenderer sprite="quad" area="-0.45 -9 9 18" />""");
        Assert.Equal("FF0000 FFFFFF FF0000 FF0000 000000", Colors("95 55, 105 45, 135 75, 56 55, 54 55"));
    }

    [Fact]
    public void A_grid_shows_lines_only_around_open_cells()
    {
        ShowWorld("""
            <GridOverlay column-step="0.2 0" row-step="0 0.2" position="0.005 0.005" line-color="#ffffff" mark-color="#ff0000" />
            """);
        var grid = The<GridOverlay>();
        grid.SetCells(3, 1, (column, _) => column == 1);
        grid.Marks.Add(new Rect(0, 1, 1, 1));
        Assert.Equal("000000 FFFFFF FFFFFF 000000 FF0000", Colors("110 50, 130 50, 140 60, 160 60, 110 80"));
    }

    [Fact]
    public void A_camera_announces_each_frame_grades_its_picture_and_can_take_one_off_screen()
    {
        ShowWorld($"<{Red} />");
        var (camera, announced) = (The<Camera>(), 0);
        camera.PreRender += _ => announced++;
        camera.Node.Add(new ColorGrading { Saturation = 0 });
        Assert.Equal("4C4C4C", Colors("100 50"));

        camera.Enabled = false;
        using var texture = camera.TakePicture(new Vector2(20, 10));
        using var pixels = SKBitmap.FromImage(texture.Image);
        Assert.Equal(("000000", 1, new SKColor(0xFF4C4C4C)), (Colors("100 50"), announced, pixels.GetPixel(10, 5)));
    }

    [Fact]
    public void Damaged_pictures_are_reported_once()
    {
        var whole = Png(64, 64, (x, y) => new SKColor((byte)(x * y), (byte)(x * 7), (byte)y));
        Files.With("sprites/junk.png", "junk").With("sprites/cut.png", whole[..(whole.Length / 2)]);
        Assert.Null(Host.Stage.Assets.Load<Sprite>("junk"));
        Show("""<Image sprite="cut" />""");
        Assert.Equal(("FF00FF", "FF00FF"), (Colors("190 90"), Colors("190 90")));
        Assert.Equal(2, Host.Log.Errors.Count);
        Host.Log.Clear();
    }

    // A world unit is 100 pixels.
    private void ShowWorld(string markup) => Load($"""
        <Node>
          <Camera orthographic-size="0.5" culling-mask="1" />
          {markup}
        </Node>
        """);
}
