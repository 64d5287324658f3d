/*
 * Checks how canvas units turn into screen pixels, for a resized node and for a scaler that
 * follows the screen density.
 */
using Tessary.Client.Engine.Ui.Screens;

namespace Tessary.Client.Tests.Engine.Ui.Screens;

public sealed class ScreenTests : WidgetTest
{
    [Fact]
    public void A_node_grows_about_its_pivot_and_its_screen_rectangle_counts_pixels_from_the_top()
    {
        Host.Stage.ScreenSize = new Vector2(960, 540);
        var node = Show<Image>("""<Image anchor="top-right" position="-100 -40" size="200 80" />""").Node;
        // The right edge stays 100 units inside the canvas, and at half scale 400 units become 200
        // pixels, from 710 to 910.
        node.SetWidth(400);
        Assert.Equal(new Rect(710, 20, 200, 40), node.GetScreenRect(Canvas.Require<Canvas>()));
    }

    [Fact]
    public void A_canvas_can_follow_the_density_of_the_screen()
    {
        Canvas.Add<DeviceIndependentPixelCanvasScaler>();
        // An unknown density of 0 must still yield a usable scale.
        Host.Desktop.Dpi = 0;
        Host.RunFrames();
        Assert.Equal(0.6f, Canvas.Require<Canvas>().ScaleFactor);
        Host.Desktop.Dpi = 320;
        Host.RunFrames();
        Assert.Equal(new Vector2(960, 540), Canvas.Size);
    }
}
