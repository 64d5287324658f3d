using Tessary.Client.Engine.Ui.Lists;

namespace Tessary.Client.Tests.Engine.Ui.Lists;

public sealed class RecyclerScrollviewTests : WidgetTest
{
    // 500 units show five rows of 90 with gaps of 10.
    private const string Vertical = """
        <Use template="Widgets/List" size="600 500" spacing-between-slots="10" should-track-active-item="true" />
        """;
    private const string Row = """<Use template="Widgets/Row" with="RowView" size="0 90"><Text name="label" /></Use>""";

    private RecyclerScrollview list = null!;

    private ScrollView Scroller => list.Node.Require<ScrollView>();

    private List<RowView> Rows => Scroller.Content.GetAllInChildren<RowView>();

    [Fact]
    public void Ten_thousand_rows_need_a_handful_of_views_however_they_are_scrolled()
    {
        var adapter = Fill(10_000);
        var random = new Random(1);

        for (var step = 0; step < 200; step++)
        {
            if (step % 4 == 0)
                Scroller.VerticalScrollbar!.Value = random.NextSingle();
            else
                Scroller.Content.AnchoredPosition += new Vector2(0, random.Next(-700, 700));
            Host.RunFrames();

            var top = Scroller.Content.AnchoredPosition.Y;
            Assert.Equal(Enumerable.Range(Rows[0].Item, Rows.Count), Rows.Select(row => row.Item));
            Assert.All(Rows, row => Assert.Equal(row.Item * 100 - top, DistanceFromTop(row), 0.2));
            Assert.True(Rows[0].Item == 0 || DistanceFromTop(Rows[0]) + 90 < 0, "No spare row above");
            Assert.True(Rows[^1].Item == 9999 || DistanceFromTop(Rows[^1]) > 500, "No spare row below");
        }

        Assert.InRange(adapter.Made, 7, 8);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_warm_list_allocates_only_for_the_new_texts_of_rows_that_come_in(bool writesTexts)
    {
        var adapter = Fill(10_000);
        adapter.WritesTexts = writesTexts;
        Scroller.DecelerationRate = 1;
        Scroller.Velocity = new Vector2(0, 1300);
        using var bitmap = new SkiaSharp.SKBitmap(1920, 1080);
        using var canvas = new SkiaSharp.SKCanvas(bitmap);
        Action draw = () => Host.Stage.Get<Renderer>().Draw(canvas);

        // The best of several rounds: what a frame or a row allocates shows in each, what happens once in a process does not.
        Assert.Equal(0, Enumerable.Range(0, 12).Min(_ => AllocatedByRound()));

        long AllocatedByRound()
        {
            var (allocated, boundBefore) = (0L, adapter.Bound);
            for (var frame = 0; frame < 100; frame++)
            {
                Host.Clock.Advance(Host.FrameLength);
                var (before, bound) = (GC.GetAllocatedBytesForCurrentThread(), adapter.Bound);
                Host.Stage.RunFrame(writesTexts ? null : draw);
                if (!writesTexts || adapter.Bound == bound)
                    allocated += GC.GetAllocatedBytesForCurrentThread() - before;
            }

            Assert.InRange(adapter.Bound - boundBefore, 24, 28);
            return allocated;
        }
    }

    [Theory]
    [InlineData(100, 40, 0, 4000)]
    [InlineData(100, 40, 0.5f, 3795)]
    [InlineData(100, 40, 1, 3590)]
    [InlineData(100, 1000, 0, 9500)]
    [InlineData(100, -3, 1, 0)]
    [InlineData(2, 1, 0, 0)]
    [InlineData(0, 1, 0, 0)]
    public void Jumps_and_glides_end_with_the_item_at_its_anchor(int count, int item, float anchor, float expected)
    {
        Fill(count);

        list.SetPositionAnchoredLayout(item, anchor);
        Assert.Equal(expected, Scroller.Content.AnchoredPosition.Y);

        list.SetPosition(7);
        list.ScrollToPositionAnchoredLayout(item, 0.5f, anchor);
        Host.RunFor(0.6);
        Assert.Equal(expected, Scroller.Content.AnchoredPosition.Y);
    }

    [Fact]
    public void A_glide_beyond_the_start_lets_go_of_a_horizontal_list()
    {
        list = Show<RecyclerScrollview>("""
            <Use template="Widgets/ListHorizontal" size="500 200" focus-on-item-offset="100" />
            """);
        list.SetAdapter(new Adapter(TemplateOf("""<RowView size="92 100"><Text name="label" /></RowView>"""), 50));

        list.ScrollToPosition(0, 0.2f);
        Host.RunFor(0.3);
        Scroller.Content.AnchoredPosition = new Vector2(-1000, 0);
        Host.RunFrames(5);

        Assert.Equal(Scroller.Viewport.WorldRect.XMin, Rows.Single(row => row.Item == 10).Node.WorldRect.XMin, 0.01);
    }

    [Fact]
    public void A_change_of_count_leaves_the_rows_where_they_are_as_far_as_they_reach()
    {
        var adapter = Fill(100);
        Scroller.Content.AnchoredPosition = new Vector2(0, 4030);
        Host.RunFrames();

        for (var count = 101; count <= 105; count++)
            adapter.UpdateData(Enumerable.Range(0, count));
        Assert.Equal((4030, 42), (Scroller.Content.AnchoredPosition.Y, list.ActiveItem));

        adapter.UpdateData(Enumerable.Range(0, 10));
        Assert.Equal((500, 9), (Scroller.Content.AnchoredPosition.Y, Rows[^1].Item));

        adapter.UpdateData(Enumerable.Range(50, 10));
        Assert.Equal((500, 59), (Scroller.Content.AnchoredPosition.Y, Rows[^1].Item));

        adapter.UpdateData(null);
        Assert.Empty(Rows);
    }

    [Fact]
    public void Another_adapter_gets_its_own_views_and_the_old_one_is_no_longer_heard()
    {
        var old = Fill(20);
        var oldRows = Rows;
        var next = new Adapter(TemplateOf(Row), 3);

        list.SetAdapter(next);
        old.UpdateData([1]);
        Host.RunFrames();

        Assert.Equal((3, 3), (next.Made, next.Bound));
        Assert.All(oldRows, row => Assert.True(row.IsDestroyed));
        Assert.NotEqual(Rows[0].Node.Require<Image>().Color, Rows[1].Node.Require<Image>().Color);
    }

    [Fact]
    public void A_row_may_ask_for_more_data_while_it_is_filled_even_before_the_list_is_shown()
    {
        list = Make<RecyclerScrollview>("""
            <Use template="Widgets/List" size="600 500" active="false"><Node name="sample" /></Use>
            """);
        var adapter = new Adapter(TemplateOf(Row), 3);
        adapter.OnBound = item =>
        {
            if (item == 2 && adapter.GetItemCount() == 3)
                adapter.UpdateData(Enumerable.Range(0, 4));
        };

        list.SetAdapter(adapter);
        list.Node.SetActive(true);
        Host.RunFrames();

        Assert.Equal([0, 1, 2, 3], Scroller.Content.Children.Select(row => row.Require<RowView>().Item));
    }

    [Fact]
    public void A_grid_gives_its_last_row_what_is_left()
    {
        list = Show<RecyclerScrollview>(Vertical);

        list.SetAdapter(new GridAdapter(TemplateOf(Row)));

        Assert.Equal(["0 1 2", "3 4 5", "6"], Rows.Select(row => row.Label.Text));
    }

    private Adapter Fill(int count)
    {
        list = Show<RecyclerScrollview>(Vertical);
        var adapter = new Adapter(TemplateOf(Row), count);
        list.SetAdapter(adapter);
        Host.RunFrames();
        return adapter;
    }

    private float DistanceFromTop(RowView row) => list.ViewPort.WorldRect.YMax - row.Node.WorldRect.YMax;

    private sealed class RowView : Component
    {
        [Wired]
        public Text Label { get; set; } = null!;

        public int Item { get; set; }
    }

    private sealed class Adapter(Template row, int count)
        : AbstractTemplateBasedViewAdapter<int, RowView>(row, Enumerable.Range(0, count))
    {
        public int Made { get; private set; }

        public int Bound { get; private set; }

        public bool WritesTexts { get; set; }

        public Action<int>? OnBound { get; set; }

        protected override Node InstantiateObject(Template template, int viewType)
        {
            Made++;
            return base.InstantiateObject(template, viewType);
        }

        protected override void SetViewData(RowView view, int data)
        {
            Bound++;
            (view.Item, view.Label.Text) = (data, WritesTexts ? $"Row {data}" : "Row");
            OnBound?.Invoke(data);
        }
    }

    private sealed class GridAdapter(Template row)
        : AbstractTemplateBasedMultipleViewAdapter<int, RowView>(row, Enumerable.Range(0, 7), 3)
    {
        protected override void SetViewData(RowView view, List<int> data) => view.Label.Text = string.Join(' ', data);
    }
}
