/*
 * Checks two toolbox helpers on a headless stage: the recognizer that fires when enough fingers
 * touch at once, and the animator extensions that play a trigger or look up a clip. Input is fed
 * through the host and takes effect as frames run. The animator tests share a small door state
 * machine built by NewAnimator.
 */
using Tessary.Client.Core.Libraries.Toolbox;

namespace Tessary.Client.Tests.Core.Libraries;

public sealed class InputAndAnimatorHelperTests : StageTest
{
    [Fact]
    public void The_consoles_gesture_takes_four_fingers_and_no_key_in_a_players_build()
    {
        var calls = 0;
        new Node().Add<SimultaneousTapRecognizer>().AddListener(() => calls++);
        Host.PressKey(Key.K);
        // Presses fingers 0 to 2, one short of the gesture. Together with the K key pressed
        // before, they must not call the listener.
        for (var finger = 0; finger < 3; finger++)
            Host.Press(new Vector2(10, 10), finger);
        Assert.Equal(0, calls);

        Host.Press(new Vector2(10, 10), 3);
        Host.RunFrames(2);

        // No finger is lifted after the fourth press, so three calls show that the listener
        // repeats while the fingers stay down.
        Assert.Equal(3, calls);
    }

    [Theory]
    [InlineData(true), InlineData(false)]
    public void A_trigger_reaches_an_animator_that_is_only_about_to_run(bool isRunning)
    {
        var animator = NewAnimator();
        animator.Node.SetActive(isRunning);

        // In the false case the animator's node is still inactive here, so the trigger has to be
        // kept until the node is activated. The coroutine service sits on a node of its own, which
        // stays active meanwhile.
        animator.PlayTrigger(new Node().Add<CoroutineService>(), "Open");
        animator.Node.SetActive(true);
        Host.RunFrames(2);

        Assert.Equal("Opening", animator.StateName);
    }

    [Fact]
    public void A_clip_that_is_missing_is_reported()
    {
        var animator = NewAnimator();

        Assert.NotNull(animator.GetAnimationClip("Opening"));
        Assert.Null(animator.GetAnimationClip("Closing"));
        Assert.Equal(["AnimationClipNotFoundException"], Tracker.ErrorNames);
    }

    /// <summary>
    /// Builds a door that rests in Shut and moves to Opening on the Open trigger. Opening lasts 2
    /// seconds, so it is still the current state two frames later.
    /// </summary>
    private static Animator NewAnimator()
    {
        var library = new AssetLibrary(new MemorySource().With("animations/Door.xml", """
            <Animator>
              <Trigger name="Open" />
              <State name="Shut"><Transition to="Opening" when="Open" /></State>
              <State name="Opening" duration="2" />
            </Animator>
            """));
        var animator = new Node().Add<Animator>();
        animator.Machine = library.Load<StateMachine>("Door");
        return animator;
    }
}
