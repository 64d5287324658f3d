/*
 * Checks where a tooltip ends up, by comparing the world rectangles of its body and its target.
 * The main test opens one beside a target at various anchors and screen widths, and expects it on
 * the wished side or, where that has no room, on the opposite one. The other two cover a tooltip
 * without a background, which may only be shifted, and one whose centre is confined to given
 * bounds.
 */
using Tessary.Client.Engine.Ui.Tooltips;
using Tessary.Client.Game.Hud.Tooltips;

namespace Tessary.Client.Tests.Engine.Ui.Tooltips;

public sealed class TooltipPlacementTests : IDisposable
{
    private const string Words =
        "Goods that your neighbours offer cost no fee.\nEverybody else charges half as much again.\nSo ask them.";

    private readonly TooltipRig rig = new();

    public void Dispose() => rig.Dispose();

    [Theory]
    [InlineData("center", TooltipPosition.Left, TooltipPosition.Left, 1920)]
    [InlineData("center", TooltipPosition.Top, TooltipPosition.Top, 1280)]
    [InlineData("left", TooltipPosition.Left, TooltipPosition.Right, 1920)]
    [InlineData("right", TooltipPosition.Right, TooltipPosition.Left, 1920)]
    [InlineData("top", TooltipPosition.Top, TooltipPosition.Bottom, 1920)]
    [InlineData("bottom", TooltipPosition.Bottom, TooltipPosition.Top, 3840)]
    [InlineData("top-left", TooltipPosition.Bottom, TooltipPosition.Bottom, 1280)]
    [InlineData("bottom-right", TooltipPosition.Bottom, TooltipPosition.Top, 1920)]
    [InlineData("top-right", TooltipPosition.Left, TooltipPosition.Left, 3840)]
    [InlineData("bottom-left", TooltipPosition.Left, TooltipPosition.Right, 1920)]
    public void It_stays_on_the_screen_and_points_at_its_target(
        string anchor, TooltipPosition wish, TooltipPosition side, int width)
    {
        // The height follows from 16:9 in whole numbers: 1280 gives 720, 3840 gives 2160.
        var screen = rig.Client.Stage.ScreenSize = new Vector2(width, width * 9 / 16);
        var trigger = rig.Place<TextTooltip>($"""<TextTooltip anchor="{anchor}" size="200 100" tooltip-position="{wish}" />""");

        trigger.ShowTooltip(Words);
        rig.Settle();

        rig.Photograph($"{anchor}-{side}");
        var (body, target) = (rig.Body, trigger.Node.WorldRect);
        Assert.True(body.XMin > -0.1 && body.YMin > -0.1 && body.XMax < screen.X + 0.1 && body.YMax < screen.Y + 0.1, $"{body}");
        var arrows = rig.Open[0].TooltipBackground!.Arrows;
        var arrow = Assert.Single(arrows, arrow => arrow.ActiveSelf);
        // The arrows are indexed by the value of TooltipPosition, so the order of both has to stay
        // the same.
        Assert.Same(arrows[(int)side], arrow);
        var aim = arrow.Position - target.Center;
        // The gap lies between the facing edges, with y growing upwards. The miss is the arrow's
        // distance from the target's centre along the other axis, so it stays 0 even if the body
        // was shifted.
        var (gap, miss) = side switch
        {
            TooltipPosition.Left => (target.XMin - body.XMax, aim.Y),
            TooltipPosition.Right => (body.XMin - target.XMax, aim.Y),
            TooltipPosition.Top => (body.YMin - target.YMax, aim.X),
            _ => (target.YMin - body.YMax, aim.X),
        };
        // The gap scales with the screen: 15 at a width of 1280, 22.5 at 1920, 45 at 3840.
        Assert.Equal(22.5 * width / 1920, gap, 0.1);
        Assert.Equal(0, miss, 0.1);
    }

    [Fact]
    public void Without_a_background_it_is_shifted_and_never_switched()
    {
        rig.Client.Content.With("templates/quests/QuestTooltip.xml", """
            <Template><BrixTooltipComponent with="Canvas CanvasGroup">
              <Node name="tooltipContainer" size="100 40" />
            </BrixTooltipComponent></Template>
            """);

        rig.Place<BaseTooltip>(
            """<BaseTooltip anchor="bottom" size="200 50" dialog-name="QuestTooltip" is-animatable="false" />""")
            .ShowTooltip();

        // The trigger covers y 0 to 50 at the bottom edge. The body stays centred on x 960 and
        // rests on y 0, overlapping the trigger instead of moving above it.
        Assert.Equal(new Rect(910, 0, 100, 40), rig.Body);
    }

    [Fact]
    public void Its_centre_stays_within_the_bounds()
    {
        var bounds = rig.Place<Image>("""<Image anchor="top" size="400 300" />""").Node;
        var trigger = rig.Place<TextTooltip>("""<TextTooltip size="50 50" position="400 0" />""");

        trigger.ShowTooltipWithinBounds("Copy", null, bounds);
        rig.Settle();

        // The bounds span x 760 to 1160 and y 780 to 1080, while the trigger's centre is at (1360,
        // 540). The tooltip's centre is therefore held at their lower right corner.
        Assert.Equal(0, Vector2.Distance(new Vector2(1160, 780), rig.Body.Center), 0.1);
    }
}
