/*
 * Checks how an Animator runs the state machines written in XML: transitions, events, tracks,
 * looping, deactivation and the reporting of mistakes. A test builds its machine with Animate,
 * sets parameters, lets the host's clock run and then compares the state's name, the probe's notes
 * and the pose of the part. Times are in seconds and chosen to fall clear of the frames around an
 * event, so a change to one often calls for a change to the expected values.
 */
namespace Tessary.Platform.Tests.Animation;

public sealed class AnimatorTests : AnimationFixture
{
    /// <summary>
    /// Opening names no duration and lasts as long as its track, 1 second, which is also where the
    /// event at "end" falls. No transition uses the flag; it is there to show whether parameters
    /// outlive a deactivation.
    /// </summary>
    private const string Opening = """
        <Trigger name="Open" /><Bool name="flag" />
        <State name="Shut"><Transition to="Opening" when="Open" /></State>
        <State name="Opening" next="Done">
          <Track node="part" scale="0: 0; 1: 2 4" />
          <Event time="0" call="Note" argument="start" /><Event time="end" call="Note" argument="end" />
        </State>
        <State name="Done" />
        """;

    [Fact]
    public void A_trigger_plays_a_state_to_its_end_pose_and_its_last_event()
    {
        var animator = Animate(Opening);
        Host.RunFor(1);
        animator.SetTrigger(Animator.Hash("Open"));
        Host.RunFor(0.5);
        // The trigger already reads false here, because the transition that took it has used it
        // up. A bool would have stayed true.
        Assert.Equal(("Opening", "start", false), (animator.StateName, Notes, animator.GetBool("Open")));
        Assert.Equal(0.5f, animator.NormalizedTime, 0.001f);
        Host.RunFor(0.5);
        Assert.Equal((true, "start end", new Vector2(2, 4)), (animator.IsIn("Done"), Notes, Part.LocalScale));
        Assert.Empty(Host.Log.Lines);
    }

    [Theory]
    [InlineData("flag", true)]
    [InlineData("!flag", false)]
    [InlineData("count = 2", true)]
    [InlineData("count != 2", false)]
    [InlineData("count > 2", false)]
    [InlineData("count>=2, flag", true)]
    [InlineData("count &lt; 3, share &lt;= 0.1", true)]
    [InlineData("flag, share > 0.1", false)]
    public void All_conditions_must_hold(string when, bool taken)
    {
        // The flag is true from the start, count is set to 2 and share to 0.1. As a double, 0.1f
        // is slightly more than 0.1, so both conditions on share come out as expected only if the
        // number in the text is compared as a float too.
        var animator = Animate($"""
            <Bool name="flag" value="true" /><Int name="count" /><Float name="share" />
            <State name="A"><Transition to="B" when="{when}" /></State><State name="B" />
            """);
        animator.SetInt("count", 2);
        animator.SetFloat("share", 0.1f);
        Host.RunFrames();
        Assert.Equal(taken, animator.IsIn("B"));
        Assert.Empty(Host.Log.Lines);
    }

    [Fact]
    public void Every_state_is_seen_for_a_frame_and_tells_its_behaviours()
    {
        var animator = Animate("""
            <State name="A" duration="0.06" next="B"><NotingBehaviour text="a" /></State>
            <State name="B" next="C"><NotingBehaviour text="b" /></State><State name="C" />
            """);
        var seen = "";
        for (var i = 0; i < 5; i++, seen += animator.StateName)
            Host.RunFrames();
        // B has no duration and still shows for one frame. It is entered in the third frame and
        // left in the fourth without an update between, hence "-b0", while A counted two.
        Assert.Equal(("AABCC", "+a -a2 +b -b0"), (seen, Notes));
    }

    [Theory]
    [InlineData("flag", "ping")]
    [InlineData("Again", "ping ping")]
    public void From_any_state_only_a_trigger_restarts_the_running_one(string parameter, string notes)
    {
        var animator = Animate($"""
            <Trigger name="Again" /><Bool name="flag" />
            <State name="A" /><State name="B"><Event call="Ping" /></State><Transition to="B" when="{parameter}" />
            """);
        for (var i = 0; i < 2; i++)
        {
            // SetBool sets a trigger as well, so one call serves both cases. In the second round
            // the flag is still true and B plays on, while the trigger, used up in the first
            // round, is set again and restarts B for a second ping.
            animator.SetBool(parameter, true);
            Host.RunFrames(3);
        }

        Assert.Equal(notes, Notes);
    }

    [Fact]
    public void Tracks_glide_or_leap_by_type_and_offsets_follow_the_resting_place()
    {
        Part.AnchoredPosition = new Vector2(100, 0);
        Animate("""
            <State name="A">
              <Track AnimationProbe.amount="0: 0; 1 in-quad: 8" AnimationProbe.tint="0: #000000; 1: #ff0000" />
              <Track AnimationProbe.step="0: 1; 0.4: 2; 1: 3" />
              <Track node="between/part" offset="0: 0 0; 1: 0 10" active="0: true; 0.8: false" />
            </State>
            """);
        Host.RunFor(0.5);
        // Halfway, in-quad gives 8 times 0.5 squared, which is 2, and the red glides evenly to
        // 0.5. Step is an int and does not glide: it keeps the value of the last key passed, the 2
        // from 0.4.
        Assert.Equal((2, 0.5, 2), (Math.Round(Probe.Amount, 3), Math.Round(Probe.Tint.R, 3), Probe.Step));
        // Moving the part while its offset runs gives it a new resting place: the end is 200 plus
        // the full offset of 10, and the 5 already covered is not added again.
        Part.AnchoredPosition = new Vector2(200, 0);
        Host.RunFor(1);
        Assert.Equal((new Vector2(200, 10), false), (Part.AnchoredPosition, Part.ActiveSelf));
    }

    [Fact]
    public void A_long_frame_loses_no_event_of_a_loop_and_added_events_count_once()
    {
        var animator = Animate("""<State name="A" clip="Turn" duration="0.1" loop="true" />""");
        animator.Machine!.FindClip("Turn")!.AddEvent(0.1f, "Ping");
        // The same event on the same clip, reached another way. Were it kept twice, there would be
        // six pings.
        animator.Machine.Clips[0].AddEvent(0.1f, "Ping");
        // The skipped time falls into one long frame. In all 0.38 seconds pass, so the loop of 0.1
        // ends three times and stops short of a fourth.
        Host.Skip(TimeSpan.FromSeconds(0.3));
        Host.RunFor(0.08);
        Assert.Equal("ping ping ping", Notes);
    }

    [Fact]
    public void Playing_from_a_fraction_at_no_speed_holds_that_pose()
    {
        var animator = Animate(Opening);
        animator.Play("Opening", 0.25f);
        animator.Speed = 0;
        Host.RunFor(2);
        // A quarter of the way to (2, 4) is (0.5, 1). The event at 0 lies before the starting
        // point and is not called.
        Assert.Equal(("Opening", "", new Vector2(0.5f, 1)), (animator.StateName, Notes, Part.LocalScale));
    }

    [Theory]
    [InlineData(false, false, "Shut")]
    [InlineData(true, false, "Opening")]
    [InlineData(false, true, "Opening")]
    public void Deactivation_starts_it_afresh_unless_told_otherwise(bool keep, bool onlyDisable, string state)
    {
        var animator = Animate(Opening);
        animator.KeepStateWhileInactive = keep;
        animator.SetBool("flag", true);
        animator.SetTrigger("Open");
        Host.RunFor(0.2);
        // Off for 2 seconds, longer than Opening lasts: a state that is kept must also stand
        // still, or it would have reached Done. Switching off the node forgets state and
        // parameters unless told to keep them; disabling just the component keeps both.
        Action<bool> turn = onlyDisable ? on => animator.Enabled = on : Root.SetActive;
        turn(false);
        Host.RunFor(2);
        turn(true);
        Host.RunFrames();
        Assert.Equal((state, state != "Shut"), (animator.StateName, animator.GetBool("flag")));
    }

    [Fact]
    public void No_event_follows_one_that_switched_the_node_off()
    {
        // Both events fall due at the same moment and are called in the order written, so Vanish
        // has to come first.
        Animate("""<State name="A"><Event time="0.01" call="Vanish" /><Event time="0.01" call="Ping" /></State>""");
        Host.RunFor(1);
        Assert.Equal((false, ""), (Root.ActiveSelf, Notes));
    }

    [Theory]
    [InlineData("""<Track scale="1: 0; 0: 1" />""", "rising times")]
    [InlineData("""<Track colour="1" />""", "Component.member")]
    [InlineData("""<Track AnimationProbe.nothing="1" />""", "no such member")]
    [InlineData("""<Track node="nobody" scale="1" />""", "no node nobody")]
    [InlineData("""<Transition to="Nowhere" />""", "no state \"Nowhere\"")]
    [InlineData("""<Transition to="A" when="typo" />""", "no parameter \"typo\"")]
    [InlineData("""<Event method="Ping" />""", "no attribute method")]
    [InlineData("""<Nonsense />""", "Nonsense")]
    public void A_mistake_is_reported_once_with_its_line_and_the_rest_plays(string mistake, string report)
    {
        Animate($"<State name='A'>\n{mistake}<Event time='0.1' call='Ping' /></State>");
        Host.RunFor(0.2);
        Assert.Equal("ping", Notes);
        Assert.StartsWith("animations/Test.xml(2)", Assert.Single(Host.Log.Errors));
        Assert.Contains(report, Host.Log.Errors[0]);
    }

    [Fact]
    public void A_running_animator_allocates_nothing()
    {
        Animate("""
            <State name="A" next="A"><Track node="part" offset="0: 0; 0.1: 5" />
            <Track AnimationProbe.amount="0: 0; 0.1: 1" /></State>
            """);
        // The first second lets one-time allocations happen before the count is taken. The state
        // follows itself every 0.1 seconds, so the measured second covers changes of state as well
        // as tracks.
        Host.RunFor(1);
        var before = GC.GetAllocatedBytesForCurrentThread();
        Host.RunFor(1);
        Assert.Equal(before, GC.GetAllocatedBytesForCurrentThread());
    }

    /// <summary>
    /// The animator sits on Root beside the probe, where events find the methods to call and from
    /// where tracks look for their nodes.
    /// </summary>
    private Animator Animate(string body) =>
        Root.Add(new Animator { Machine = Load<StateMachine>($"<Animator>{body}</Animator>") });
}
