/*
 * Draws a crowded scene through the platform's renderer and compares it with plain Skia calls for
 * the same picture. Run warms the renderer up, measures the allocation of an idle frame, then
 * starts the tweens and measures the busy frame. Build and Baseline both take their places,
 * sources and words from SourceOf, SpriteAt, PanelAt and WordsOf, so a change to the scene must
 * reach both to keep the comparison fair.
 */
using System.Numerics;
using SkiaSharp;
using Tessary.Platform.Assets;
using Tessary.Platform.Drawing;
using Tessary.Platform.Geometry;
using Tessary.Platform.Hosting;
using Tessary.Platform.Scenes;
using Tessary.Platform.Tweens;
using Tessary.Platform.Ui;
using Tessary.Platform.Ui.Layouts;

namespace Tessary.Benchmarks.Platform;

/// <summary>
/// A whole frame at 1920 × 1080 on Skia's raster surface: 2,000 sprites, 60 sliced panels, 150 labels and 30 running tweens. The
/// baseline is a bare loop that draws the same from ready-made rectangles and text blobs.
/// </summary>
internal sealed class FrameBenchmark : IBenchmark
{
    private const int Sprites = 2000, Panels = 60, Labels = 150, Tweens = 30;
    private const float SpriteSize = 54, PanelWidth = 180, PanelHeight = 90;

    private static readonly SKRect PanelSource = SKRect.Create(0, 0, 64, 64);

    public void Run(Report report)
    {
        using var host = new HeadlessHost(new MemorySource());
        using var sheet = Texture.Paint(512, 512, PaintSheet);
        using var surface = SKSurface.Create(new SKImageInfo(1920, 1080));
        var canvas = surface.Canvas;
        var movers = Build(sheet);
        var draw = () => host.Stage.Get<Renderer>().Draw(canvas);
        host.Move(new Vector2(900, 500));

        // The renderer needs several frames to make the scaled copies of the sprites that it then keeps.
        for (var i = 0; i < 100; i++)
            Frame();
        report.Figure("allocation of an idle frame", Report.Allocated(Frame), "bytes", 0);

        // Must follow the idle measurement, since a running tween would make that frame a busy
        // one.
        foreach (var node in movers)
            node.TweenLocalY(node.LocalPosition.Y - 1, 1).WithLoops(-1);
        report.Ratio("a busy frame", 1.5, Frame, Baseline(canvas, sheet.Image));
        report.Figure("allocation of a busy frame", Report.Allocated(Frame), "bytes", 0);

        void Frame()
        {
            host.Clock.Advance(host.FrameLength);
            host.Stage.RunFrame(draw);
        }
    }

    /// <summary>
    /// The sheet's top 64 pixels belong to the panel; below lie 8 × 7 cells, which repeat after 56
    /// sprites. Sprite 60 gives column 4 and row 7 % 7 = 0, so x 256 and y 64, the same as sprite
    /// 4.
    /// </summary>
    private static SKRect SourceOf(int sprite) => SKRect.Create(sprite % 8 * 64, 64 + sprite / 8 % 7 * 64, 64, 64);

    /// <summary>
    /// The centre of a sprite in pixels, 50 to a row. The last, 1999, lies at 30 + 49 × 38 = 1892
    /// and 30 + 39 × 26 = 1044, still on the surface.
    /// </summary>
    private static SKPoint SpriteAt(int sprite) => new(30 + sprite % 50 * 38, 30 + sprite / 50 * 26);

    /// <summary>
    /// The last panel, 59, starts at 1710 and 900 and ends at 1890 and 990.
    /// </summary>
    private static SKRect PanelAt(int panel) => SKRect.Create(panel % 10 * 190, panel / 10 * 180, PanelWidth, PanelHeight);

    private static string WordsOf(int label) => $"Workshop {label * 37}";

    private static void PaintSheet(SKCanvas canvas)
    {
        using var paint = new SKPaint { IsAntialias = true, Color = SKColors.Wheat };
        canvas.DrawRoundRect(PanelSource, 14, 14, paint);
        // One circle for each of the 8 × 7 cells that SourceOf can return.
        for (var i = 0; i < 56; i++)
        {
            paint.Color = SKColor.FromHsv(i * 6, 60, 80);
            canvas.DrawCircle(SourceOf(i).MidX, SourceOf(i).MidY, 30, paint);
        }
    }

    private static List<Node> Build(Texture sheet)
    {
        // At 100 pixels to a unit, 1920 × 1080 pixels are 19.2 × 10.8 units. This position puts
        // the world's origin in the top left corner, so pixel places only need dividing by 100 and
        // a negated y.
        new Node("camera") { Position = new Vector2(9.6f, -5.4f) }.Add(new Camera { OrthographicSize = 5.4f });
        var world = new Node("world");
        for (var i = 0; i < Sprites; i++)
        {
            // Makes 64 source pixels 0.54 units wide, which is SpriteSize on the screen.
            var sprite = new Sprite(sheet, SourceOf(i)) { PixelsPerUnit = 64 * 100 / SpriteSize };
            var place = new Vector2(SpriteAt(i).X, -SpriteAt(i).Y) / 100;
            // Neighbouring sprites overlap, and the ascending order stacks them as the baseline's
            // loop does.
            new Node("sprite", world) { Position = place }.Add(new SpriteRenderer { Sprite = sprite, SortingOrder = i });
        }

        var screen = new Node("canvas").Add<Canvas>().Node;
        var frame = new Sprite(sheet, PanelSource) { Border = new Edges(16, 16, 16, 16) };
        for (var i = 0; i < Panels; i++)
        {
            var place =
                Placement.At(Vector2.UnitY, new Vector2(PanelAt(i).Left, -PanelAt(i).Top), new Vector2(PanelWidth, PanelHeight));
            var panel = new Node("panel", screen) { Placement = place };
            panel.Add(new Image { Sprite = frame });
            panel.Add(new VerticalLayoutGroup { Padding = new Edges(9, 9, 9, 9) });
        }

        // Panels 0 to 29 get three labels and the others two.
        for (var i = 0; i < Labels; i++)
            new Node("label", screen.Children[i % Panels]).Add(new Text { Text = WordsOf(i), Color = Color.Black });
        return [.. world.Children.Take(Tweens)];
    }

    private static Action Baseline(SKCanvas canvas, SKImage sheet)
    {
        var typeface = SKTypeface.FromFile(Path.Combine(AppContext.BaseDirectory, "fonts", "AlegreyaSans_700Bold.ttf"));
        using var font = new SKFont(typeface ?? SKTypeface.Default, 20) { Subpixel = true, Hinting = SKFontHinting.None };
        var blobs = Enumerable.Range(0, Labels).Select(label => SKTextBlob.Create(WordsOf(label), font)!).ToArray();
        var ink = new SKPaint { IsAntialias = true };
        var smooth = new SKSamplingOptions(SKFilterMode.Linear);
        // DrawImageNinePatch takes no source rectangle, so the panel is cut out of the sheet and
        // copied into an image of its own, which outlives this method in the returned action.
        using var panel = sheet.Subset(SKRectI.Round(PanelSource));
        var frame = SKImage.FromBitmap(SKBitmap.FromImage(panel));
        return () =>
        {
            canvas.Clear(SKColors.Black);
            for (var i = 0; i < Sprites; i++)
            {
                var area = SKRect.Create(SpriteAt(i).X - SpriteSize / 2, SpriteAt(i).Y - SpriteSize / 2, SpriteSize, SpriteSize);
                canvas.DrawImage(sheet, SourceOf(i), area, smooth);
            }

            // The centre from 16 to 48 leaves the same 16-pixel borders as the sprite in Build.
            for (var i = 0; i < Panels; i++)
                canvas.DrawImageNinePatch(frame, new SKRectI(16, 16, 48, 48), PanelAt(i), SKFilterMode.Linear);
            // Label 130 goes to panel 10 as its third line, 27 + 2 × 24 = 75 pixels below the top.
            for (var i = 0; i < Labels; i++)
                canvas.DrawText(blobs[i], PanelAt(i % Panels).Left + 9, PanelAt(i % Panels).Top + 27 + i / Panels * 24, ink);
        };
    }
}
