/*
 * Checks progress bars by showing them from markup, changing values or sizes, and reading back
 * text, fill, sprite and handle. The formatters are called directly, without a widget. The double
 * bar is driven through its component and the smooth bar through simulated time, so those tests
 * also cover how the helpers feed the bar on their node.
 */
using Tessary.Client.Engine.Ui.Progress;
using Tessary.Client.Engine.Ui.Progress.Formatters;

namespace Tessary.Client.Tests.Engine.Ui.Progress;

public sealed class ProgressBarTests : WidgetTest
{
    // Its track is 400 wide.
    private const string Bar = """template="Widgets/ProgressBar" size="412 42" """;

    [Theory]
    [InlineData("int", 2.1f, 12_000, "3 / 12.0k")]
    [InlineData("amount", 2.9f, 9999, "2 / 9999")]
    [InlineData("short-int", 999, 2000, "999 / 2.00k")]
    [InlineData("float-to-int", 12_345.9f, 20_000, "12345 / 20000")]
    [InlineData("investment", 12_344, 12_345, "12.3k / 12.4k")]
    [InlineData("investment", 12_345, 12_345, "12.4k / 12.4k")]
    [InlineData("percentage", 42.27f, 100, "42.3%")]
    [InlineData("time", 30, 100, "1m 10s")]
    [InlineData("absolute-time", 30, 100, "30s")]
    public void Formatters_write_value_and_maximum(string name, float value, float maximum, string expected) =>
        Assert.Equal(expected, AbstractProgressBarFormatter.Parse(name).GetFormattedValue(value, maximum, "/"));

    /// <summary>
    /// Above zero the fill runs from 12 to 400, so 50 of 100 gives 12 + 0.5 * 388 = 206, and 500 is
    /// held at 400.
    /// </summary>
    [Theory]
    [InlineData(0, 0)]
    [InlineData(0.001f, 12)]
    [InlineData(50, 206)]
    [InlineData(500, 400)]
    public void Any_progress_begins_with_the_least_width(float value, float width)
    {
        var bar = Show<ProgressBar>($"""<Use {Bar} max-value="100"><Node name="handleRect" size="9 9" /></Use>""");

        bar.Value = value;

        Assert.Equal(width, bar.FillRect!.Size.X, 0.1);
        Assert.Equal(value > 0, bar.HandleRect!.ActiveSelf);
    }

    [Fact]
    public void A_full_bar_has_its_own_text_and_fill_and_ignores_the_mouse()
    {
        var bar = Show<ProgressBar>($"""
            <Use {Bar} max-value="5" value="5" completed-text="Done" maximum-color="ui/skin/bar_gold" />
            """);
        Assert.Equal(("Done", bar.MaximumColor), (bar.TextField!.Text, bar.FillImage!.Sprite));

        bar.Value = 4;
        // A tap that moved the value would show in the text or sprite compared below.
        Host.Tap(bar.Node);

        Assert.Equal(("4 / 5", Host.Stage.Assets.Load<Sprite>("ui/skin/bar_green")), (bar.TextField.Text, bar.FillImage.Sprite));
    }

    [Fact]
    public void A_radial_bar_fills_its_own_range_even_without_a_maximum()
    {
        var bar = Show<ProgressBar>("""
            <ProgressBar is-radial="true" radial-min-offset="0.2" radial-max-offset="0.8" value="0.5">
              <Image name="fillRect" type="filled" />
            </ProgressBar>
            """);
        Assert.Equal(0.5f, bar.FillImage!.FillAmount, 0.001);

        // A zero maximum leaves nothing to divide by, so the fill must rest at the lower offset.
        // Before this, half progress gave 0.2 + 0.5 * 0.6 = 0.5.
        bar.MaxValue = 0;

        Assert.Equal(0.2f, bar.FillImage.FillAmount, 0.001);
    }

    [Fact]
    public void Bonus_and_marker_lie_on_the_scale_of_the_bar_at_any_width()
    {
        var progress = Show<DoubleProgressComponent>("""
            <Use template="Widgets/DoubleProgressBar" with="DoubleProgressComponent" progressbar="." size="412 42">
              <Node name="marker" anchor="left" />
            </Use>
            """);
        var bar = progress.Node.Require<DoubleProgressBar>();
        (progress.TotalValue, progress.RemainingValue, progress.BonusValue) = (100, 40, 30);
        // Placed before the resize, so the marker has to move with the bar to still meet the end
        // of the fill at 60.
        progress.PositionMarker(0.6f);

        bar.Node.SetSize(Axis.Horizontal, 812);

        Assert.Equal((60, 90), (bar.Value, bar.SecondValue));
        // The bonus of 30 is stacked on the 100 - 40 = 60 already done. The track is now 800 wide,
        // of which 788 lie above the least width.
        Assert.Equal(12 + 0.9f * 788, bar.SecondFillRect.Size.X, 0.1);
        Assert.Equal(bar.FillRect!.WorldRect.XMax, progress.Marker!.Position.X, 0.1);

        progress.PositionMarker(1);
        progress.Reset();

        Assert.False(progress.Marker.ActiveSelf || bar.SecondFillRect.ActiveSelf);
    }

    [Fact]
    public void A_smooth_bar_creeps_catches_up_and_ends_only_with_the_real_progress()
    {
        var smooth = Show<SmoothProgressBar>($"""<Use {Bar} with="SmoothProgressBar" max-value="10" />""");
        var bar = smooth.Node.Require<ProgressBar>();

        Host.RunFor(5);
        var crept = bar.Value;
        Assert.InRange(crept, 0.5f, 2);

        // New progress must not make the bar jump; it catches up over the next seconds and stays
        // short of the end.
        smooth.AddValue(6);
        Assert.Equal(crept, bar.Value);
        Host.RunFor(2);
        Assert.InRange(bar.Value, crept + 1.5f, 9);

        // 6 + 4 reaches the maximum, and only then may the bar fill, within two frames.
        smooth.AddValue(4);
        Host.RunFrames(2);
        Assert.Equal(10, bar.Value);
    }
}
