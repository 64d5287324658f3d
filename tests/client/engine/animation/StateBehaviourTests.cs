/*
 * Checks the behaviours that an animator's state can carry, along with the film and animation
 * players they work on. Start writes the given behaviours into the Running state of a machine,
 * creates the screen that uses it and runs one frame. From there a test lets time pass and looks
 * at the parts of the screen by name. The trigger Go leads from Running to Over, which shows
 * whether a behaviour has moved the machine on.
 */
using Tessary.Client.Engine.Animation;

namespace Tessary.Client.Tests.Engine.Animation;

public sealed class StateBehaviourTests : IDisposable
{
    /// <summary>
    /// The set "stars" is there twice on purpose. Only the first one holds both animators, so
    /// "first" would stay Dark if the second set won.
    /// </summary>
    private const string Screen = """
        <Template>
          <Animator machine="Director" with="CallCounter">
            <AnimatorManager.sets>
              <Item name="stars" entries="first second" />
              <Item name="stars" entries="second" />
            </AnimatorManager.sets>
            <AnimatorMethodCallManager.sets><Item name="count" entries="Count Count" /></AnimatorMethodCallManager.sets>
            <SequencePlayerManager.sets><Item name="film" entries="film" /></SequencePlayerManager.sets>
            <SkeletalAnimationManager.sets><Item name="cast" entries="figure" /></SkeletalAnimationManager.sets>
            <RawImageManager.sets>
              <Item name="sky"><Item.entries><Item image="clouds" speed="0.5" /></Item.entries></Item>
            </RawImageManager.sets>
            <Animator name="first" machine="Star" />
            <Animator name="second" machine="Star" />
            <SequencePlayer name="film" clip="Turn" />
            <SkeletalAnimation name="figure" animations="Star" />
            <RawImage name="clouds" />
            <BrixSimpleAnimation name="once" animation-clip="Turn" />
          </Animator>
        </Template>
        """;

    /// <summary>
    /// Turn rotates by 10 degrees within one second, so a rotation of 4 means 0.4 seconds. The
    /// machine named Director is missing here because Start adds it for each test.
    /// </summary>
    private readonly MemorySource content = new MemorySource()
        .With("templates/Screen.xml", Screen)
        .With("animations/Turn.xml", """<Clip><Track rotation="0: 0; 1: 10" /></Clip>""")
        .With("animations/Star.xml", """
            <Animator>
              <Trigger name="Light" />
              <State name="Dark"><Transition to="Lit" when="Light" /></State>
              <State name="Lit" />
            </Animator>
            """);

    private readonly HeadlessHost host;
    private Animator director = null!;

    public StateBehaviourTests() => host = new HeadlessHost(content);

    private string Stars => $"{Part<Animator>("first").StateName} {Part<Animator>("second").StateName}";

    public void Dispose() => host.Dispose();

    [Theory]
    [InlineData("""<PlayAnimationStateBehaviour animation-set-name="stars" animation-state-name="Lit" />""", "Lit Lit")]
    [InlineData("""<TriggerAnimationBehaviour animation-set-name="stars" trigger-name="Light" />""", "Lit Lit")]
    [InlineData("""<TriggerAnimationBehaviour animation-set-name="Stars" trigger-name="Light" />""", "Dark Dark")]
    public void A_state_drives_the_first_set_of_that_very_name(string behaviour, string stars)
    {
        Start(behaviour);
        host.RunFrames(2);
        Assert.Equal(stars, Stars);
        Assert.Empty(host.Log.Errors);
    }

    [Fact]
    public void A_staggered_start_begins_anew_when_it_is_asked_for_again()
    {
        Start("""<PlayAnimationStateWithDelayBehaviour animation-set-name="stars" animation-state-name="Lit" delay="1" />""");
        host.RunFor(0.7);
        // Entering the state again restarts the wait of one second for the second star. After the
        // next run 1.4 seconds have passed in all but only 0.7 since the restart, so it is still
        // Dark. Another 0.5 make it 1.2, and it is Lit.
        director.Play("Running");
        host.RunFor(0.7);
        Assert.Equal("Lit Dark", Stars);
        host.RunFor(0.5);
        Assert.Equal("Lit Lit", Stars);
    }

    /// <summary>
    /// Go is fired after one second of waiting or at the end of the film. A film that holds its
    /// last frame does not count as finished, and an unknown set has nothing to play, so both stay
    /// in Running.
    /// </summary>
    [Theory]
    [InlineData("""<WaitSecondsBehaviour wait-for-seconds="1" set-trigger="Go" />""", "Over")]
    [InlineData("""<PlayTimelineBehaviour director-set-name="film" wrap-mode="none" $ />""", "Over")]
    [InlineData("""<PlayTimelineBehaviour director-set-name="film" wrap-mode="hold" $ />""", "Running")]
    [InlineData("""<PlayTimelineBehaviour director-set-name="other" wrap-mode="none" $ />""", "Running")]
    public void A_state_moves_on_when_its_wait_or_its_film_is_over(string behaviour, string state)
    {
        // The placeholder stands for the attributes shared by the film cases. The waiting case has
        // none and passes unchanged.
        Start(behaviour.Replace("$", """can-trigger-state-change="true" timeline-finished-trigger="Go" """));
        host.RunFor(0.9);
        Assert.Equal("Running", director.StateName);
        host.RunFor(0.3);
        Assert.Equal(state, director.StateName);
    }

    [Fact]
    public void A_state_calls_methods_scrolls_pauses_and_plays_figures()
    {
        Start("""
            <ExecuteMethodBehaviour method-set-name="missing" />
            <ExecuteMethodBehaviour method-set-name="count" />
            <PlayParallaxBehaviour raw-image-set-name="sky" is-running="true" />
            <PauseAnimationBehaviour animation-set-name="stars" is-paused="true" />
            <PlaySkeletalAnimationBehaviour set-name="cast" animation-name="Lit" />
            """);
        host.RunFor(1);
        // The unknown method set logs one error and does not keep the behaviours after it from
        // running.
        Assert.StartsWith("MethodSet missing could not be found.", Assert.Single(host.Log.Errors));
        // The set lists Count twice, so entering the state once makes two calls.
        Assert.Equal(2, director.Node.Require<CallCounter>().Calls);
        Assert.Equal(0.5f, Part<RawImage>("clouds").UvRect.X, 0.001f);
        Assert.Equal((0, "Lit"), (Part<Animator>("second").Speed, Part<SkeletalAnimation>("figure").Current));
    }

    /// <summary>
    /// Progress outside the clip is clamped: 1.7 shows the end at 10 degrees and -0.2 the start at
    /// 0.
    /// </summary>
    [Theory]
    [InlineData(0.4f, 4)]
    [InlineData(1.7f, 10)]
    [InlineData(-0.2f, 0)]
    public void A_film_can_be_frozen_at_any_moment(float progress, float rotation)
    {
        Start("");
        var film = Part<SequencePlayer>("film");
        // The film is already playing when it is frozen. If HoldAt did not stop it, the half
        // second that follows would turn the node further.
        film.PlayFrom(0.6f);
        host.RunFrames();
        film.HoldAt(progress);
        host.RunFor(0.5);
        Assert.Equal(rotation, film.Node.LocalRotation, 0.001f);
    }

    [Fact]
    public void A_simple_animation_plays_once_and_again_after_it_was_switched_off_midway()
    {
        Start("");
        var once = Part<BrixSimpleAnimation>("once");
        List<string> finished = [];
        once.Play(() => finished.Add("cut off"));
        host.RunFor(0.5);
        // Switching the node off ends the run and drops its callback, so "cut off" is never heard
        // and the next Play starts afresh.
        once.Node.SetActive(false);
        once.Node.SetActive(true);
        once.Play(() => finished.Add("whole"));
        host.RunFor(0.7);
        // A call during a run is ignored. It neither adds its callback nor starts over, so the run
        // ends after 0.7 and 0.4 seconds, just past its length of one.
        once.Play(() => finished.Add("meanwhile"));
        Assert.Empty(finished);
        host.RunFor(0.4);
        Assert.Equal(["whole"], finished);
        Assert.False(once.IsPlaying);
    }

    private T Part<T>(string name) where T : Component => director.Node.Find(name)!.Require<T>();

    private void Start(string behaviours)
    {
        // The machine must be in the content before the screen is created, because the screen's
        // root animator refers to it by name. An empty string leaves Running with nothing but its
        // transition.
        content.With("animations/Director.xml", $"""
            <Animator>
              <Trigger name="Go" />
              <State name="Running">{behaviours}<Transition to="Over" when="Go" /></State>
              <State name="Over" />
            </Animator>
            """);
        director = host.Stage.Assets.Load<Template>("Screen")!.Instantiate<Animator>();
        host.RunFrames();
    }

    /// <summary>
    /// Sits on the director's node through the template, whose method set calls Count by name.
    /// </summary>
    private sealed class CallCounter : Component
    {
        public int Calls { get; private set; }

        [Callable]
        public void Count() => Calls++;
    }
}
