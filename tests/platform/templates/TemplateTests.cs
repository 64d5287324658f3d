using Tessary.Platform.Tests.Scenes;

namespace Tessary.Platform.Tests.Templates;

public sealed class TemplateTests : IDisposable
{
    private readonly MemorySource files = new MemorySource()
        .With("styles/a.xml", """
            <Styles>
              <Value name="ink" value="#ff0000" />
              <Style name="plain" tint="@ink" title="plain" />
              <Style name="grand" based-on="plain" title="grand" size="30 20" />
            </Styles>
            """)
        .With("templates/parts/Frame.xml", """
            <Template slot="body">
              <Param name="heading" value="untitled" />
              <Sample name="frame" title="[$(heading)]">
                <Node name="bar"><Blank name="label" /></Node>
                <Node name="body" />
              </Sample>
            </Template>
            """);

    private readonly HeadlessHost host;

    public TemplateTests() => host = new HeadlessHost(files);

    private enum Side
    {
        Left,
        FarRight,
    }

    public void Dispose() => host.Dispose();

    [Fact]
    public void A_template_nested_without_end_is_told_of_and_ends_nothing()
    {
        Load($"<Template>{string.Concat(Enumerable.Repeat("<Node>", 100_000))}").Instantiate();

        Assert.Contains("nested", Assert.Single(host.Log.Errors));
    }

    [Fact]
    public void Nor_do_files_that_only_together_are_nested_without_end()
    {
        var (opened, closed) = (string.Concat(Enumerable.Repeat("<Node>", 250)), string.Concat(Enumerable.Repeat("</Node>", 250)));
        for (var i = 0; i < 500; i++)
            files.With($"templates/chain/T{i}.xml", $"""<Template>{opened}<Use template="Chain/T{i + 1}" />{closed}</Template>""");

        Load("""<Template><Use template="Chain/T0" /></Template>""").Instantiate();

        Assert.Contains("nested", Assert.Single(host.Log.Errors));
    }

    [Fact]
    public void Each_copy_is_wired_to_its_own_nodes_before_it_wakes()
    {
        var template = Load("""
            <Template>
              <Card pressed="OnPress">
                <Node><Blank name="headline" active="false" /></Node>
                <Node name="rows"><Blank /><Node /><Blank /></Node>
              </Card>
            </Template>
            """);

        var first = template.Instantiate<Card>();

        // The second is made from a new blueprint.
        Assert.True(((IRestingAsset)template).Rest(since: 1, longSince: 1));

        var second = template.Instantiate<Card>();
        second.Press();

        Assert.Empty(host.Log.Errors);
        Assert.True(first.HeadlineAtWake!.Node.IsInside(first.Node) && second.HeadlineAtWake!.Node.IsInside(second.Node));
        Assert.Equal(2, first.Rows.Count);
        Assert.Equal((0, 1), (first.Presses, second.Presses));
    }

    [Fact]
    public void A_derived_template_refines_its_base_fills_its_slot_and_prefers_its_own_names()
    {
        var card = Load("""
            <Template based-on="Parts/Frame" heading="Army">
              <Card headline="label">
                <Set target="bar" tag="changed" />
                <Node><Node><Blank name="label" tag="own" /></Node></Node>
                <Use template="Parts/Frame" name="nested" style="grand" tint="#00ff00" />
              </Card>
            </Template>
            """).Instantiate<Card>();

        Assert.Empty(host.Log.Errors);
        Assert.Equal(("[Army]", 1), (card.Title, card.Node.Components.Length));
        Assert.Equal(("changed", "own"), (card.Node.Find("bar")!.Tag, card.HeadlineAtWake!.Node.Tag));
        var nested = card.Node.Find("body/nested")!.Require<Sample>();
        Assert.Equal(("grand", new Color(0, 1, 0), new Vector2(30, 20)), (nested.Title, nested.Tint, nested.Node.Size));
    }

    [Fact]
    public void Lists_maps_records_and_inline_templates_are_read_and_not_shared_between_copies()
    {
        var template = Load("""
            <Template>
              <Sample numbers="1 2.5">
                <Sample.tabs>
                  <Item key="far-right" name="Army" target="b"><Item.content><Blank name="inline" /></Item.content></Item>
                  <WideTab key="left" content="Parts/Frame" />
                </Sample.tabs>
                <Node name="b" />
              </Sample>
            </Template>
            """);
        template.Instantiate<Sample>().Tabs.Clear();

        var sample = template.Instantiate<Sample>();

        Assert.Empty(host.Log.Errors);
        Assert.Equal([1, 2.5f], sample.Numbers);
        Assert.Same(sample.Node.Find("b"), sample.Tabs[Side.FarRight].Target);
        Assert.Equal("inline", sample.Tabs[Side.FarRight].Content!.Instantiate().Name);
        Assert.Equal("Parts/Frame", Assert.IsType<WideTab>(sample.Tabs[Side.Left]).Content!.Path);
        Assert.Equal("b", Template.Of(sample.Node.Find("b")!).Instantiate().Name);
    }

    [Fact]
    public void All_templates_of_a_folder_can_be_used_at_once_in_their_order()
    {
        files.With("templates/row/Last.xml", """<Template order="20"><Blank /></Template>""")
            .With("templates/row/B.xml", """<Template order="3" based-on="Parts/Frame"><Node /></Template>""")
            .With("templates/row/A.xml", """<Template order="3"><Node name="named" /></Template>""");

        var root = Load("""<Template><Node><Node name="first" /><UseAll folder="Row" /></Node></Template>""").Instantiate();

        Assert.Empty(host.Log.Errors);
        Assert.Equal(["first", "named", "frame", "Last"], root.Children.Select(child => child.Name));
    }

    [Theory]
    [InlineData("", "0 0 200 100")]
    [InlineData("""size="20 10" """, "90 45 20 10")]
    [InlineData("""inset="1 2 3 4" """, "1 4 196 94")]
    [InlineData("""anchor="top-right" size="20 10" position="-5 -5" """, "175 85 20 10")]
    [InlineData("""anchor="fill-bottom" size="0 10" inset="8" position="0 3" """, "8 3 184 10")]
    [InlineData("""anchor="0.5 0 1 1" pivot="0 1" """, "100 0 100 100")]
    public void Attributes_place_a_node(string attributes, string expected)
    {
        var root = Load($"""<Template><Node anchor="bottom-left" size="200 100"><Node {attributes}/></Node></Template>""")
            .Instantiate();

        Assert.Equal(Rect.Parse(expected), root.Children[0].WorldRect);
    }

    [Theory]
    [InlineData("""<Card />""", "Card.headline")]
    [InlineData("""<Sample colour="red" />""", "colour")]
    [InlineData("""<Sample tint="red" />""", "tint")]
    [InlineData("""<Sample tint="@nothing" />""", "@nothing")]
    [InlineData("""<Sample style="nothing" />""", "style")]
    [InlineData("""<Sample anchor="middle" />""", "anchor")]
    [InlineData("""<Sample pressed="Press" />""", "[Callable]")]
    [InlineData("""<Nonsense title="x" />""", "Nonsense")]
    [InlineData("""<Use template="Nowhere" title="x" />""", "Nowhere")]
    [InlineData("""<Use template="../../Secret" />""", "Secret")]
    [InlineData("""<Set target="nobody" />""", "nobody")]
    [InlineData("""<Set active="false" />""", "target")]
    [InlineData("""<Image sprite="ui/nothing" />""", "ui/nothing")]
    public void A_mistake_is_logged_once_with_its_place_and_the_rest_still_works(string line, string named)
    {
        var template = Load($"<Template><Node>\n{line}\n<Blank name=\"rest\" /></Node></Template>");

        template.Instantiate();

        Assert.NotNull(template.Instantiate().Find("rest"));
        var error = Assert.Single(host.Log.Errors);
        Assert.StartsWith("templates/Test.xml(2): ", error);
        Assert.Contains(named, error);
    }

    [Theory]
    [InlineData("<Template>\n<Node></Template>")]
    [InlineData("<Template>\n<Use template=\"Test\" /></Template>")]
    [InlineData("<!DOCTYPE a [<!ENTITY b SYSTEM \"file:///etc/passwd\">]><Template><Node name=\"&b;\" /></Template>")]
    [InlineData("")]
    public void An_unusable_file_gives_a_placeholder(string text)
    {
        Assert.NotNull(Load(text).Instantiate().Get<BrokenTemplate>());
        Assert.StartsWith("templates/Test.xml(", Assert.Single(host.Log.Errors));
    }

    [Fact]
    public void Settings_are_records_and_missing_or_damaged_ones_are_none()
    {
        files.With("settings/config/Tab.xml", """<WideTab name="Army" />""").With("settings/Damaged.xml", "<Tab");
        var assets = host.Stage.Assets;

        Assert.Equal("Army", assets.LoadSettings<Tab>("Config/Tab")!.Name);
        Assert.Null(assets.LoadSettings<Tab>("Missing"));
        Assert.Null(assets.LoadSettings<Tab>("Damaged"));
        Assert.Single(host.Log.Errors);
    }

    [Fact]
    public void No_path_leads_out_of_a_content_folder()
    {
        var secret = Path.Combine(host.Stage.DataFolder, "content-secret.txt");
        File.WriteAllText(secret, "secret");
        var source = new FolderSource(Path.Combine(host.Stage.DataFolder, "content"));

        Assert.Null(source.Read("../content-secret.txt"));
        Assert.Null(source.Read(secret));
        Assert.Empty(source.List(".."));
    }

    [Fact]
    public void A_file_that_cannot_be_read_counts_as_missing()
    {
        using var locked = new FileStream(
            Path.Combine(host.Stage.DataFolder, "locked.xml"), FileMode.Create, FileAccess.Write, FileShare.None);

        Assert.Null(new FolderSource(host.Stage.DataFolder).Read("locked.xml"));
    }

    private Template Load(string text)
    {
        files.With("templates/Test.xml", text);
        return host.Stage.Assets.Load<Template>("Test")!;
    }

    private class Tab
    {
        public string Name { get; set; } = "";

        public Node? Target { get; set; }

        public Template? Content { get; set; }
    }

    private sealed class WideTab : Tab;

    private class Sample : Component
    {
        public event Action? Pressed;

        public string Title { get; set; } = "";

        public Color Tint { get; set; }

        public float[] Numbers { get; set; } = [];

        public Dictionary<Side, Tab> Tabs { get; set; } = [];

        public void Press() => Pressed?.Invoke();
    }

    private sealed class Card : Sample
    {
        [Wired] private readonly Blank headline = null!;

        [Wired]
        public IReadOnlyList<Blank> Rows { get; private set; } = [];

        public Blank? HeadlineAtWake { get; private set; }

        public int Presses { get; private set; }

        protected override void OnWake() => HeadlineAtWake = headline;

        [Callable]
        private void OnPress() => Presses++;
    }
}
