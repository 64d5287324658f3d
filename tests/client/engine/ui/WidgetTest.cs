namespace Tessary.Client.Tests.Engine.Ui;

/// <summary>
/// Base class for tests of the shipped widgets, which are placed on a canvas. A mistake in any template fails the test.
/// </summary>
public abstract class WidgetTest : IDisposable
{
    private readonly MemorySource content = new(FolderSource.Shipped);
    private int made;

    protected WidgetTest()
    {
        Host = new HeadlessHost(content);
        Host.Stage.ScreenSize = new Vector2(1920, 1080);
        Tracker = new RecordingTracker();
        Canvas = new Node("canvas");
        Canvas.Add<Canvas>();
    }

    protected HeadlessHost Host { get; }

    protected RecordingTracker Tracker { get; }

    protected Container Container { get; } = new() { MakeStandIn = StandIns.Of };

    protected Node Canvas { get; }

    public void Dispose()
    {
        var errors = Host.Log.Errors.ToList();
        Host.Dispose();
        Assert.True(errors.Count == 0, string.Join('\n', errors));
    }

    protected static Node Named(Node root, string name) => root.SelfAndDescendants().First(node => node.Name == name);

    protected static string TextOf(Component root, string name) => Named(root.Node, name).Require<Text>().Text;

    protected Template TemplateOf(string root)
    {
        content.With($"templates/Test{++made}.xml", $"<Template>{root}</Template>");
        return Host.Stage.Assets.Load<Template>($"Test{made}")!;
    }

    /// <summary>Creates a widget from a template. The widget is injected, but has not started yet.</summary>
    protected T Make<T>(string root) where T : class => Container.Instantiate<T>(TemplateOf(root), Canvas);

    /// <summary>Creates a widget from a template and runs a frame, so that the widget has started and is laid out.</summary>
    protected T Show<T>(string root) where T : class
    {
        var component = Make<T>(root);
        Host.RunFrames();
        return component;
    }

    protected Sprite Icon(string name) => Host.Stage.Assets.Load<Sprite>($"ui/icons/ui_icon_{name}")!;
}
