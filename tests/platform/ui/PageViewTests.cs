namespace Tessary.Platform.Tests.Ui;

public sealed class PageViewTests : ScreenTest
{
    private readonly List<int> targets = [];

    private PageView View => The<PageView>();

    /// <summary>The page in the middle; 1.5 is halfway between the second and the third.</summary>
    private float Shown => MathF.Round(
        (View.Horizontal ? -View.Content.AnchoredPosition.X : View.Content.AnchoredPosition.Y)
        / View.Pages[0].Size.Along(View.Horizontal ? Axis.Horizontal : Axis.Vertical), 3);

    [Theory]
    [InlineData(10, 1)]
    [InlineData(60, 2)]
    [InlineData(-60, 0)]
    [InlineData(-190, 0)]
    public void A_drag_turns_a_page_or_falls_back(int leftwards, int page)
    {
        ShowPages();
        Assert.Equal(1, Shown);

        Host.Drag(new Vector2(100, 50), new Vector2(100 - leftwards, 50), frames: 8);
        Assert.True(View.IsMoving);
        Host.RunFor(1);

        Assert.Equal((page, page, false), (View.CurrentPage, Shown, View.IsMoving));
        Assert.Equal([page], targets);
    }

    [Fact]
    public void Pages_come_and_go_while_the_shown_one_stays_whole()
    {
        ShowPages();
        View.Pages[2].SetActive(false);
        View.GoToPage(9);
        Host.RunFor(1);
        Assert.Equal((1, 1), (View.CurrentPage, Shown));

        View.Content.Children[2].SetActive(true);
        Host.RunFrames();
        Assert.Equal((3, 1), (View.Pages.Count, Shown));
        Host.Stage.ScreenSize = new Vector2(400, 100);
        Host.RunFrames(2);
        Assert.Equal((400, 1), (View.Pages[1].Size.X, Shown));
    }

    [Fact]
    public void It_snaps_upright_pages_of_any_size_and_any_point_of_them()
    {
        Show("""
            <PageView>
              <VerticalLayoutGroup name="content" anchor="fill-top" ContentSizeFitter.vertical="preferred">
                <Node size="0 100" /><Node size="0 100" /><Node size="0 100" />
              </VerticalLayoutGroup>
            </PageView>
            """);
        Host.Scroll(new Vector2(50, 50), -1);
        Host.RunFor(1);
        Assert.Equal((1, 1), (View.CurrentPage, Shown));

        View.SnapTo(View.Pages[1].WorldRect.Min, isAnimated: false);
        Assert.Equal(1.5f, Shown);
    }

    private void ShowPages()
    {
        Show("""
            <PageView current-page="1" fills-pages="true" horizontal="true" vertical="false">
              <Node name="content" anchor="fill-left"><Node /><Node /><Node /></Node>
            </PageView>
            """);
        View.MovingTo += targets.Add;
    }
}
