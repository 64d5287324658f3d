/*
 * Sets up the host, nodes and probe that the animation tests share. A test hands its XML to Load,
 * puts a player on Root and lets Host run; what the animation calls or changes then shows in
 * Notes, on Probe or on Part.
 */
namespace Tessary.Platform.Tests.Animation;

/// <summary>A stage with a node "root", which notes what is called on it, and a grandchild "part" to animate.</summary>
public abstract class AnimationFixture : IDisposable
{
    private readonly MemorySource content = new();

    protected AnimationFixture()
    {
        Host = new HeadlessHost(content);
        Root = new Node("root");
        // The node in between lets tracks name the target either as "part", found below the
        // children, or by the path "between/part".
        Part = new Node("part", new Node("between", Root));
        Probe = Root.Add<AnimationProbe>();
    }

    protected HeadlessHost Host { get; }

    protected Node Root { get; }

    protected Node Part { get; }

    protected AnimationProbe Probe { get; }

    protected string Notes => string.Join(' ', Probe.Notes);

    public void Dispose() => Host.Dispose();

    protected T? Load<T>(string xml) where T : class, IAsset<T>
    {
        // Each call writes the same path, which is why reported mistakes begin with
        // animations/Test.xml.
        content.With("animations/Test.xml", xml);
        return Host.Stage.Assets.Load<T>("Test");
    }

    public sealed class AnimationProbe : Component
    {
        public List<string> Notes { get; } = [];

        public float Amount { get; set; }

        public Color Tint { get; set; }

        public int Step { get; set; }

        [Callable]
        private void Note(string text) => Notes.Add(text);

        [Callable]
        private void Ping() => Notes.Add("ping");

        [Callable]
        private void Vanish() => Node.SetActive(false);
    }

    public sealed class NotingBehaviour : StateBehaviour
    {
        /// <summary>
        /// Not set back on entry, so an instance entered twice reports the sum on its second exit.
        /// </summary>
        private int updates;

        public string Text { get; set; } = "";

        public override void OnEnter(Animator animator) => animator.Node.Require<AnimationProbe>().Notes.Add($"+{Text}");

        public override void OnUpdate(Animator animator) => updates++;

        public override void OnExit(Animator animator) => animator.Node.Require<AnimationProbe>().Notes.Add($"-{Text}{updates}");
    }
}
