using SkiaSharp;

namespace Tessary.Platform.Tests.Ui;

/// <summary>Gives each test a screen of 200 × 100 pixels. One unit of the canvas of <see cref="Show"/> is one pixel.</summary>
public abstract class ScreenTest : IDisposable
{
    private int shown;

    protected ScreenTest()
    {
        Host = new HeadlessHost(Files);
        Host.Stage.ScreenSize = new Vector2(200, 100);
        // The picture has four squares of 10 pixels: red and green above blue and white.
        Files.With("sprites/quad.png", Png(20, 20, (x, y) => y < 10
            ? x < 10 ? SKColors.Red : SKColors.Lime
            : x < 10 ? SKColors.Blue : SKColors.White));
    }

    protected MemorySource Files { get; } = new();

    protected HeadlessHost Host { get; }

    protected Node Root { get; private set; } = null!;

    public void Dispose()
    {
        var errors = Host.Log.Errors;
        Host.Dispose();
        Assert.Empty(errors);
        GC.SuppressFinalize(this);
    }

    protected static byte[] Png(int width, int height, Func<int, int, SKColor> pixel)
    {
        using var bitmap = new SKBitmap(width, height);
        bitmap.Pixels = [.. Enumerable.Range(0, width * height).Select(i => pixel(i % width, i / width))];
        using var data = bitmap.Encode(SKEncodedImageFormat.Png, 100);
        return data.ToArray();
    }

    protected void Show(string children) => Load($"""<Canvas reference-resolution="200 100">{children}</Canvas>""");

    protected void Load(string root)
    {
        Files.With($"templates/T{++shown}.xml", $"<Template>{root}</Template>");
        Root = Host.Stage.Assets.Load<Template>($"T{shown}")!.Instantiate();
        Host.RunFrames();
    }

    protected Node Named(string name) => Root.SelfAndDescendants().First(node => node.Name == name);

    protected T The<T>(string? name = null) where T : class =>
        name is null ? Root.GetInChildren<T>(true)! : Named(name).Require<T>();

    /// <summary>
    /// Returns the colours, such as "FF0000 00FF00", of pixels such as "10 20, 30 20". Pixels are counted from the bottom left.
    /// </summary>
    protected string Colors(string points)
    {
        using var picture = Host.TakePicture();
        return string.Join(' ', points.Split(',').Select(Numbers.ParseVector)
            .Select(point => $"{(uint)picture.GetPixel((int)point.X, picture.Height - 1 - (int)point.Y) & 0xFFFFFF:X6}"));
    }

    /// <summary>Returns the places of the nodes on the screen, as "x y width height, …".</summary>
    protected string Boxes(string names) => string.Join(", ", names.Split(' ').Select(name => Named(name).WorldRect)
        .Select(box => FormattableString.Invariant($"{box.X + 0:0.#} {box.Y + 0:0.#} {box.Width:0.#} {box.Height:0.#}")));
}
