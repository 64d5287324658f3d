/*
 * Checks the two players that need no state machine logic: SequencePlayer, which runs a single
 * clip, and SkeletalAnimation, which plays named animations from a queue. Both run on the
 * fixture's clock and leave their traces in its notes.
 */
namespace Tessary.Platform.Tests.Animation;

public sealed class ClipPlayerTests : AnimationFixture
{
    [Theory]
    [InlineData(SequenceWrap.None, 10, true)]
    [InlineData(SequenceWrap.Hold, 10, false)]
    [InlineData(SequenceWrap.Loop, 2, false)]
    public void A_sequence_ends_holds_or_loops(SequenceWrap wrap, float rotation, bool done)
    {
        var player = Sequence();
        player.Wrap = wrap;
        player.Finished += () => Probe.Notes.Add("finished");
        player.Play();
        Host.RunFor(1.2);
        // After 1.2 seconds the clip of 1 second has ended at 10 degrees or, looping, is 0.2 into
        // its second round at 2. Hold keeps the last pose and still counts as playing, so Finished
        // is raised for None alone.
        Assert.Equal(rotation, Part.LocalRotation, 0.001f);
        Assert.Equal((done, !done, done ? "ping finished" : "ping"), (player.IsDone, player.IsPlaying, Notes));
    }

    [Fact]
    public void A_stopped_sequence_leaves_its_pose_and_starts_over()
    {
        var player = Sequence();
        player.Play();
        // Jumping to 0.75 sets the pose, 7.5, but does not call the event at 0.5 that it passes
        // over.
        player.Position = 0.75f;
        player.Stop();
        Host.RunFor(1);
        Assert.Equal((7.5f, ""), (Part.LocalRotation, Notes));
        player.Play();
        Host.RunFor(0.1);
        Assert.Equal(1, Part.LocalRotation, 0.001f);
    }

    [Fact]
    public void A_figure_plays_its_animations_in_turn_with_their_true_durations()
    {
        var figure = Root.Add<SkeletalAnimation>();
        figure.Animations = Load<StateMachine>("""
            <Animator><State name="open" duration="2"><Event time="1" name="crack" /></State>
            <State name="idle" duration="1" /></Animator>
            """);
        figure.EventRaised += Probe.Notes.Add;
        figure.Completed += Probe.Notes.Add;
        figure.Speed = 2;
        figure.SetAnimation("open", loop: false);
        figure.AddAnimation("idle", loop: true);
        Assert.Equal((2, null), (figure.DurationOf("open"), figure.DurationOf("fly")));
        // At double speed 0.98 seconds play 1.96 of the 2 in "open": the crack at 1 is past, the
        // end is not. After 1.1 more, 4.16 are played, so "open" ended at 2 and "idle" at 3 and 4.
        // DurationOf leaves the speed out.
        Host.RunFor(0.98);
        Assert.Equal(("open", "crack"), (figure.Current, Notes));
        Host.RunFor(1.1);
        figure.Clear();
        Host.RunFor(1);
        Assert.Equal((null, "crack open idle idle"), (figure.Current, Notes));
    }

    private SequencePlayer Sequence() => Root.Add(new SequencePlayer
    {
        Clip = Load<Clip>("""<Clip><Track node="part" rotation="0: 0; 1: 10" /><Event time="0.5" call="Ping" /></Clip>"""),
    });
}
