/*
 * Sets up a client and a canvas on a 1920 by 1080 screen, builds components from inline templates
 * and finds the open tooltips in the scenes. A test places a trigger, acts through the host,
 * settles where something is animated, and then reads the open tooltip. Problems are handed out
 * once, and disposing asserts that none remain.
 */
using Tessary.Client.Engine.Ui.Tooltips;

namespace Tessary.Client.Tests.Engine.Ui.Tooltips;

/// <summary>An idle client with a canvas for triggers. Any problem that a test does not take fails it.</summary>
public sealed class TooltipRig : IDisposable
{
    private static readonly string? PictureFolder = Environment.GetEnvironmentVariable("TESSARY_PICTURES");

    private readonly bool ownsClient;
    /// <summary>
    /// The first numbers templates and pictures; the second is how many of the client's problems
    /// have been handed out.
    /// </summary>
    private int made, problemsTaken;

    /// <param name="client">One that its owner disposes; without, the rig starts its own.</param>
    public TooltipRig(TestClient? client = null)
    {
        (Client, ownsClient) = (client ?? TestClient.Idle(), client is null);
        Client.Stage.ScreenSize = new Vector2(1920, 1080);
        Canvas = new Node("canvas").Add<Canvas>();
    }

    public TestClient Client { get; }

    public HeadlessHost Host => Client.Host;

    public Canvas Canvas { get; }

    public List<BrixTooltipComponent> Open => [.. Client.Stage.Scenes.FindAll<BrixTooltipComponent>()];

    public Rect Body => Assert.Single(Open).TooltipContainer.WorldRect;

    public T Place<T>(string root) where T : class
    {
        // A fresh name for each call keeps the templates of one test apart.
        Client.Content.With($"templates/Test{++made}.xml", $"<Template>{root}</Template>");
        var component = Client.Container.Instantiate<T>(Client.Stage.Assets.Load<Template>($"Test{made}")!, Canvas.Node);
        Host.RunFrames();
        return component;
    }

    /// <summary>
    /// Gives the opening or closing animation time to end before a test measures.
    /// </summary>
    public void Settle() => Host.RunFor(0.35);

    public void ExpectAllWithinTheFrame()
    {
        foreach (var text in Open[0].Node.GetAllInChildren<Text>().Where(text => text.Text.Length > 0))
            Assert.True(Body.Contains(text.Node.WorldRect.Min) && Body.Contains(text.Node.WorldRect.Max), $"{text} sticks out");
    }

    /// <summary>Only with TESSARY_PICTURES set to a folder.</summary>
    public void Photograph(string name)
    {
        if (PictureFolder is null)
            return;
        // The paper goes behind its siblings, ignores the pointer and is destroyed afterwards, so
        // later checks are not affected by it.
        var paper = Place<Image>("""<Image style="paper" raycast-target="false" />""").Node;
        paper.SiblingIndex = 0;
        var file = $"tooltip-{name}-{TestContext.Current.Test!.UniqueID[..4]}-{made}.png";
        Host.SavePicture(Path.Combine(Directory.CreateDirectory(PictureFolder).FullName, file));
        paper.DestroyNow();
    }

    public List<string> TakeProblems()
    {
        var problems = Client.Problems.Skip(problemsTaken).ToList();
        problemsTaken += problems.Count;
        return problems;
    }

    public void Dispose()
    {
        // Problems are read before the client goes and asserted after, so a failure cannot keep it
        // from being disposed. On a borrowed client, earlier problems count too.
        var problems = TakeProblems();
        if (ownsClient)
            Client.Dispose();
        Assert.True(problems.Count == 0, string.Join('\n', problems));
    }
}
