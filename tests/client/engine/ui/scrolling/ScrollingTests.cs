/*
 * Checks the components that sit beside a scroll view: menu highlighting, borders, animated
 * scrolling and snapping. The tests build a view from markup, move it by normalized position or by
 * a request, let simulated frames pass, and then read content offsets, alphas or events. Frames
 * have to run in between, because the components react to scrolling over time and not within the
 * call that moves the view.
 */
using Tessary.Client.Engine.Ui.Scrolling;

namespace Tessary.Client.Tests.Engine.Ui.Scrolling;

public sealed class ScrollingTests : WidgetTest
{
    // Three pages of 600 in a viewport of 400: 1400 can be scrolled.
    private const string Pages = """
        <Set target="content" spacing="0" /><Node size="600 0" /><Node size="600 0" /><Node size="600 0" />
        """;

    [Fact]
    public void The_menu_follows_the_scrolling_and_its_listeners_fade()
    {
        var menu = Make<MenuEntryScrollHighlightComponent>($"""
            <Node>
              <Use template="Widgets/ScrollViewHorizontal" name="pages" with="MenuEntryScrollHighlightComponent" size="400 200"
                   menu-entries="a b c">{Pages}</Use>
              <MenuEntry name="a" /><MenuEntry name="b" /><MenuEntry name="c" />
              <ScrollMenuEntryVisibility with="CanvasGroup" scroll-entry="pages" active-index="1" duration="0.2" />
            </Node>
            """);
        var (heard, group) = (new List<int>(), Canvas.GetInChildren<CanvasGroup>()!);
        // Subscribed before the first frame runs, so that an early announcement of entry 0 is not
        // missed.
        menu.OnActiveElementChanged += heard.Add;
        Host.RunFrames();

        // The entry changes when the middle of the viewport crosses into another page: 399 + 200 =
        // 599 is still page 0, 401 + 200 = 601 is page 1. Moves within page 1 (401, 900, 500) are
        // heard once.
        foreach (var position in new[] { 399, 401, 900, 500, 1400, 500 })
        {
            menu.Node.Require<ScrollView>().HorizontalNormalizedPosition = position / 1400f;
            Host.RunFrames();
        }

        // Outlasts the fade of 0.2 seconds. The view rests on page 1, which is the active-index of
        // the group, so the group ends opaque and takes raycasts.
        Host.RunFor(1);
        Assert.Equal([0, 1, 2, 1], heard);
        Assert.Equal([false, true, false], Canvas.GetAllInChildren<MenuEntry>().Select(entry => entry.IsHighlighted));
        Assert.Equal((1, true), (group.Alpha, group.BlocksRaycasts));
    }

    [Fact]
    public void A_menu_of_the_wrong_length_is_reported_once_even_where_nothing_scrolls()
    {
        // 1800 is just the width of three pages, so there is nothing to scroll. No menu entries
        // are given for three children, and three frames must still log a single error.
        Show<ScrollView>($"""
            <Use template="Widgets/ScrollViewHorizontal" with="MenuEntryScrollHighlightComponent" size="1800 200">{Pages}</Use>
            """);
        Host.RunFrames(3);

        Assert.Equal("MenuEntryAndChildCountDoNotMatch", Assert.Single(Tracker.Errors).Name);
    }

    /// <summary>
    /// A small distance from an end counts as being there: 0.005 * 1400 is 7 units, and the border
    /// on that side is already hidden.
    /// </summary>
    [Theory]
    [InlineData(0.005f, 0, 1)]
    [InlineData(0.5f, 1, 1)]
    [InlineData(0.995f, 1, 0)]
    public void Borders_show_where_there_is_more(float position, float min, float max)
    {
        var view = Show<ScrollView>($"""
            <Node>
              <Use template="Widgets/ScrollViewHorizontal" with="ScrollRectBorders" size="400 200" min-border="a"
                   max-border="b">{Pages}</Use>
              <CanvasGroup name="a" /><CanvasGroup name="b" />
            </Node>
            """);

        view.HorizontalNormalizedPosition = position;
        Host.RunFrames();

        Assert.Equal([min, max], Canvas.GetAllInChildren<CanvasGroup>().Select(group => group.Alpha));
    }

    [Fact]
    public void Glides_stop_at_the_end_and_a_request_before_the_start_is_kept()
    {
        var view = Make<ScrollView>($"""
            <Use template="Widgets/ScrollViewHorizontal" with="TargetedScrollComponent ScrollViewAnimator" size="400 200"
                 active="false">{Pages}</Use>
            """);

        // Asked for while the node is inactive; the view has to remember it and glide to the
        // second page, at 600, once activated.
        view.Node.Require<TargetedScrollComponent>().ScrollToChild(1);
        view.Node.SetActive(true);
        Host.RunFor(1.1);
        Assert.Equal(-600, view.Content.AnchoredPosition.X, 0.01);

        // 5000 lies beyond the end, so the content must stop at the scrollable 1400.
        view.Node.Require<ScrollViewAnimator>().AnimateScroll(5000, 0, 0.2f);
        Host.RunFor(0.22);
        Assert.Equal(-1400, view.Content.AnchoredPosition.X, 0.01);
    }

    [Theory]
    [InlineData("fill-top")]
    [InlineData("fill-bottom")]
    public void A_snap_comes_from_the_end_and_centres_its_target(string anchor)
    {
        // The target sits 1100 above the bottom of content 1850 high. Centring it in a viewport of
        // 400 needs an offset of 900 out of 1450, so neither end gets in the way, whichever edge
        // the content is anchored to.
        var view = Show<ScrollView>($"""
            <ScrollView with="TargetSnapScrollView" scroll-rect="." size="400 400">
              <Node name="content" anchor="{anchor}" size="0 1850"><Node name="target" anchor="bottom" pivot="0.5" size="50 50" position="0 1100" /></Node>
            </ScrollView>
            """);
        var target = Named(view.Node, "target");

        view.Node.Require<TargetSnapScrollView>().SnapTo(target.Position);
        // The snap first puts the view at the bottom at once, and only then glides to the target.
        Assert.Equal(0, view.VerticalNormalizedPosition, 0.001);
        Host.RunFor(1.1);

        Assert.Equal(view.Viewport.WorldRect.Center.Y, target.Position.Y, 0.01);
    }

    /// <summary>
    /// Keeps the last highlight it was given, so the test can read the state of the entries in
    /// markup order.
    /// </summary>
    private sealed class MenuEntry : HighlightableMenuEntry
    {
        public bool IsHighlighted { get; private set; }

        public override void SetHighlight(bool highlighted) => IsHighlighted = highlighted;
    }
}
