namespace Tessary.Client.Engine.Ui.Screens;

/// <summary>Scales the canvas on its node to 160 units per inch, whatever the size of the window.</summary>
public sealed class DeviceIndependentPixelCanvasScaler : Component
{
    private const float UnitsPerInch = 160;

    protected override void OnEnable() => OnUpdate();

    protected override void OnUpdate() => Scale(Stage.Get<HostDevice>().Dpi / UnitsPerInch);

    protected override void OnDisable() => Scale(1);

    private void Scale(float factor)
    {
        if (Node.Get<Canvas>() is { } canvas && canvas.Root == canvas && canvas.ScaleFactor != factor)
            canvas.ScaleFactor = factor;
    }
}
