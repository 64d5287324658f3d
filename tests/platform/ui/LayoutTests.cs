namespace Tessary.Platform.Tests.Ui;

public sealed class LayoutTests : ScreenTest
{
    [Theory]
    [InlineData("""
        <HorizontalLayoutGroup padding="10" spacing="5">
          <Node name="a" size="30 20" />
          <Node name="b" size="40 0" />
        </HorizontalLayoutGroup>
        """,
        "10 40 30 20, 45 10 40 80")]
    [InlineData("""
        <HorizontalLayoutGroup alignment="bottom-right" reverse="true">
          <Node name="a" size="30 20" />
          <Image name="b" sprite="quad" />
        </HorizontalLayoutGroup>
        """,
        "170 0 30 20, 150 0 20 100")]
    [InlineData("""
        <HorizontalLayoutGroup>
          <LayoutElement name="a" flexible-width="1" min-width="40" />
          <LayoutElement name="b" flexible-width="3" />
        </HorizontalLayoutGroup>
        """,
        "0 0 80 100, 80 0 120 100")]
    [InlineData("""
        <HorizontalLayoutGroup>
          <LayoutElement name="a" preferred-width="200" min-width="100" />
          <LayoutElement name="b" preferred-width="100" />
        </HorizontalLayoutGroup>
        """,
        "0 0 150 100, 150 0 50 100")]
    [InlineData("""
        <VerticalLayoutGroup>
          <LayoutElement name="a" ignore-layout="true" />
          <Node size="9 9" active="false" />
          <Node name="b" size="50 30" />
        </VerticalLayoutGroup>
        """,
        "0 0 200 100, 75 70 50 30")]
    [InlineData("""
        <GridLayoutGroup cell-size="60 20" spacing="10">
          <Node />
          <Node />
          <Node name="a" />
          <Node name="b" />
        </GridLayoutGroup>
        """,
        "140 80 60 20, 0 50 60 20")]
    [InlineData("""<GridLayoutGroup cell-size="60 20" rows="2"><Node /><Node name="a" /><Node name="b" /></GridLayoutGroup>""",
        "0 60 60 20, 60 80 60 20")]
    [InlineData("""<AspectRatioFitter name="a" mode="FitParent" /><AspectRatioFitter name="b" mode="CoverParent" />""",
        "50 0 100 100, 0 -50 200 200")]
    public void Children_are_placed(string markup, string boxes)
    {
        Show(markup);
        Assert.Equal(boxes, Boxes("a b"));
    }

    [Fact]
    public void A_height_follows_the_wrapped_text_through_nested_groups()
    {
        ShowPanel("""
            <HorizontalLayoutGroup>
              <Node size="40 10" />
              <Text name="text" font-size="10" text="one" />
            </HorizontalLayoutGroup>
            """);
        Assert.Equal(12 + 10, Named("panel").Size.Y, 0.01);

        The<Text>().Text = "wwwww wwwww wwwww";
        Assert.Equal(12 + 10, Named("panel").Size.Y, 0.01);
        Layout.RebuildNow(Named("panel"));
        Assert.Equal((50, 3), (Named("text").Size.X, The<Text>().TextLayout.Lines.Count));
        Assert.Equal(36 + 10, Named("panel").Size.Y, 0.01);

        The<Text>().Text = "";
        Host.RunFrames();
        Assert.Equal(10 + 10, Named("panel").Size.Y, 0.01);
    }

    [Fact]
    public void Layout_runs_once_a_frame_after_the_destroys_and_is_final_at_the_frames_end()
    {
        ShowPanel("""<Node name="old" size="0 50" />""");
        var panel = Named("panel");
        var counter = panel.Add<Counter>();
        Named("old").Destroy();
        for (var i = 0; i < 3; i++)
            new Node("", panel).Add(new LayoutElement { MinHeight = 7 });
        var seen = 0f;
        counter.StartRoutine(Measure());

        Host.RunFrames(3);
        Assert.Equal((21 + 10, 1), (seen, counter.Runs));

        System.Collections.IEnumerator Measure()
        {
            yield return WaitForEndOfFrame.Instance;
            seen = panel.Size.Y;
        }
    }

    [Fact]
    public void A_size_given_by_hand_counts_from_then_on_and_comes_back_after_an_override()
    {
        ShowPanel("""<Node name="a" size="0 20" />""");
        Named("a").SetSize(Axis.Vertical, 33);
        Host.RunFrames();
        var element = Named("a").Add(new LayoutElement { PreferredHeight = 8 });
        Assert.Equal(43, Named("panel").Size.Y);
        Host.RunFrames();
        Assert.Equal(18, Named("panel").Size.Y);
        element.Enabled = false;
        Host.RunFrames();
        Assert.Equal(43, Named("panel").Size.Y);
    }

    private void ShowPanel(string children) =>
        Show($"""
            <VerticalLayoutGroup name="panel" size="100 0" padding="5" ContentSizeFitter.vertical="preferred">
              {children}
            </VerticalLayoutGroup>
            """);

    private sealed class Counter : LayoutController
    {
        public int Runs { get; private set; }

        protected internal override void Arrange(Axis axis) => Runs += axis == Axis.Vertical ? 1 : 0;
    }
}
