namespace Tessary.Client.Engine.Ui.Screens;

/// <summary>Lets the canvas on its node grow less than the window does, so that a large window shows more of the city.</summary>
public sealed class LightHud : Component
{
    // Up to the scale `FullGrowth`, the canvas grows as fast as the window. Above that scale, it grows more slowly:
    // `FurtherGrowth` is its speed relative to the window.
    private const float FullGrowth = 0.7f, FurtherGrowth = 0.35f;

    protected override void OnEnable()
    {
        Stage.ScreenSizeChanged += Fit;
        Fit();
    }

    protected override void OnDisable() => Stage.ScreenSizeChanged -= Fit;

    private void Fit()
    {
        if (Node.Get<Canvas>() is not { } canvas || canvas.Root != canvas)
            return;
        var (width, height) = (canvas.ReferenceResolution.X, canvas.ReferenceResolution.Y);
        var usual = Math.Min(Stage.ScreenSize.X / width, Stage.ScreenSize.Y / height);
        canvas.ScaleFactor = Math.Min(usual, FullGrowth + (usual - FullGrowth) * FurtherGrowth);
    }
}
