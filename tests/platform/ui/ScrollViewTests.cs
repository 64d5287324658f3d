/*
 * Checks that a scroll view's content, its scrollbar and its normalized position stay in agreement
 * however the view is moved: by drag, wheel, handle or code. Most tests build a list with
 * ShowList, move it through Host and read the result from Scrolled or the handle's box. The view
 * is 100 pixels high, so content of height h can travel h - 100.
 */
namespace Tessary.Platform.Tests.Ui;

public sealed class ScrollViewTests : ScreenTest
{
    private ScrollView View => The<ScrollView>();

    /// <summary>
    /// Zero at the top and growing as the content moves up; rounded so that tests can compare it
    /// exactly.
    /// </summary>
    private float Scrolled => MathF.Round(View.Content.AnchoredPosition.Y, 3);

    [Fact]
    public void Content_follows_a_drag_coasts_and_comes_to_rest()
    {
        ShowList(5000);
        var changes = 0;
        View.ValueChanged += _ => changes++;
        Host.Drag(new Vector2(50, 10), new Vector2(50, 90), frames: 8);
        Assert.InRange(Scrolled, 70, 82);

        Host.RunFor(4);
        Assert.InRange(Scrolled, 200, 400);
        var atRest = changes;
        Host.RunFrames(5);
        Assert.Equal((Vector2.Zero, atRest), (View.Velocity, changes));
        Assert.True(changes > 20);
    }

    /// <summary>
    /// An elastic view gives way by less than the 80 pixels pulled and springs back within a
    /// second, even when its content is shorter than the view.
    /// </summary>
    [Theory]
    [InlineData("elastic", 500, -30, -20)]
    [InlineData("elastic", 40, -30, -20)]
    [InlineData("clamped", 500, 0, 0)]
    public void Pulling_beyond_the_top_ends_at_the_top(string movement, int height, float least, float most)
    {
        ShowList(height, $"movement='{movement}'");
        Host.Drag(new Vector2(50, 90), new Vector2(50, 10), frames: 8);
        Assert.InRange(Scrolled, least, most);
        Host.RunFor(1);
        Assert.Equal((0, 1), (Scrolled, View.VerticalNormalizedPosition));
    }

    [Fact]
    public void Wheel_scrollbar_and_position_agree()
    {
        ShowList(400);
        Host.Scroll(new Vector2(50, 50), -1);
        Host.RunFor(0.5);
        // The travel is 300 and the handle is 100 × 100 / 400 = 25 high, with 75 to move in. At
        // 120 it has come down 75 × 120 / 300 = 30, to y = 45. Dragging it up by 25 later takes a
        // third off the travel, from 300 to 200.
        Assert.Equal(120, Scrolled, 0.01);
        Assert.Equal("190 45 10 25", Boxes("handle"));

        Host.Scroll(new Vector2(50, 50), -9);
        Host.RunFor(0.5);
        Assert.Equal(300, Scrolled, 0.01);
        Host.Drag(new Vector2(195, 5), new Vector2(195, 30));
        Assert.Equal(200, Scrolled, 0.01);

        View.Content.SetSize(Axis.Vertical, 80);
        Host.RunFor(1);
        Assert.Equal((0, false), (Scrolled, Named("bar").ActiveSelf));
    }

    [Fact]
    public void A_wheel_turned_during_a_drag_does_not_move_the_content_after_it()
    {
        ShowList(5000);
        // Without inertia, a change after the release could come only from the wheel.
        View.Inertia = false;
        Host.Press(new Vector2(50, 50));
        Host.Move(new Vector2(50, 70));
        Host.Scroll(new Vector2(50, 70), -3);
        Host.Move(new Vector2(50, 90));
        var held = Scrolled;
        Host.Release();
        Host.RunFor(1);
        Assert.Equal(held, Scrolled);
    }

    [Fact]
    public void A_position_set_right_after_filling_sees_the_new_size()
    {
        Show("""
            <ScrollView horizontal="true" vertical="false">
              <HorizontalLayoutGroup name="content" anchor="fill-left" ContentSizeFitter.horizontal="preferred" />
            </ScrollView>
            """);
        var rows = Enumerable.Range(0, 5).Select(_ =>
            new Node("", View.Content).Add(new LayoutElement { MinWidth = 100 })).ToList();
        // No frame has run since the rows were added, so setting the position must lay them out
        // first: 5 × 100 - 200 = 300 to travel.
        View.HorizontalNormalizedPosition = 1;
        Assert.Equal(new Vector2(-300, 0), View.Content.AnchoredPosition);
        View.Reveal(rows[1].Node);
        Assert.Equal(new Vector2(-100, 0), View.Content.AnchoredPosition);
    }

    [Fact]
    public void Content_fades_towards_an_edge_beyond_which_there_is_more()
    {
        // The right half of the picture is green above white, 150 pixels each, so x = 150 shows
        // green at the top of the travel and white at its end.
        Show("""<ScrollView edge-fade="20"><Image name="content" sprite="quad" anchor="fill-top" size="0 300" /></ScrollView>""");
        Assert.Matches("^00FF00 00FF00 000[0-9A-F]00$", Colors("150 99, 150 50, 150 0"));

        View.VerticalNormalizedPosition = 0;
        Host.RunFrames();
        Assert.Matches("^(0[0-9A-F]){3} FFFFFF FFFFFF$", Colors("150 99, 150 50, 150 0"));
    }

    [Fact]
    public void A_view_that_is_switched_off_once_it_has_revealed_something_has_its_bar_in_place()
    {
        ShowList(400);
        View.Reveal(new Node("last", View.Content) { AnchorMin = default, AnchorMax = default, Pivot = default });
        // Switched off before a frame has run, so the handle must reach the bottom without the
        // view's further help.
        View.Enabled = false;
        Host.RunFrames();
        Assert.Equal("190 0 10 25", Boxes("handle"));
    }

    private void ShowList(int height, string attributes = "") => Show($"""
        <ScrollView vertical-scrollbar="bar" {attributes}>
          <Node name="content" anchor="fill-top" size="0 {height}" />
          <Scrollbar name="bar" anchor="fill-right" size="10 0"><TouchArea name="handle" /></Scrollbar>
        </ScrollView>
        """);
}
