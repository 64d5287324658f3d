namespace Tessary.Client.Engine.Ui.Screens;

/// <summary>Lets the canvas on its node grow less than the window does, so that a large window shows more of the city.</summary>
public sealed class LightHud : Component
{
    // The canvas grows as fast as the window until the canvas's scale factor is `FullGrowth`. From then on, the canvas grows only
    // `FurtherGrowth` times as fast as the window.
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
