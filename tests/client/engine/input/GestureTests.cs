/*
 * Checks how presses, drags and several fingers become gestures for the map. The constructor notes
 * presses, releases and holds in one list, and "on UI" in an entry means that the map should not
 * take it as a tap. Tests about panning add up the steps that are not over UI, which is what the
 * map would follow. The last test covers a separate event handler component with its own rules for
 * clicks and pinches.
 */
namespace Tessary.Client.Tests.Engine.Input;

public sealed class GestureTests : MapTest
{
    private readonly List<string> heard = [];

    public GestureTests()
    {
        Input.OnJustPressed += (_, overUi) => heard.Add(overUi ? "press on UI" : "press");
        Input.OnJustReleased += (_, overUi) => heard.Add(overUi ? "release on UI" : "release");
        // The time is cut to whole tenths of a second, so 0.31 seconds become "held 3".
        Input.OnHeld += (_, seconds, _) => heard.Add($"held {(int)(seconds * 10)}");
    }

    [Fact]
    public void A_resting_press_is_held_ten_times_a_second()
    {
        // Frames of 15 milliseconds do not divide a tenth of a second evenly. The holds must still
        // keep their pace: 0.35 seconds bring three of them.
        Host.FrameLength = TimeSpan.FromMilliseconds(15);
        Host.Press(Middle);
        Host.RunFor(0.35);
        Host.Release();
        Assert.Equal(["press", "held 1", "held 2", "held 3", "release"], heard);
    }

    [Fact]
    public void A_button_that_takes_itself_away_lets_no_tap_through_to_the_map()
    {
        // The click removes the button before the release is reported, so nothing lies under the
        // pointer any more. The release must still count as on UI.
        Button.Clicked += Button.Node.DestroyNow;
        Host.Tap(OnButton);
        Assert.Equal(["press on UI", "release on UI"], heard);
    }

    [Fact]
    public void The_second_half_of_a_double_click_is_no_tap_on_the_map_but_may_drag_it()
    {
        Button.Clicked += Button.Node.DestroyNow;
        var moved = Vector2.Zero;
        Input.OnPanning += (_, _, step, overUi) => moved += overUi ? default : step;
        Host.Tap(OnButton);
        heard.Clear();

        // The button is gone by now, yet a second tap on the same spot so soon after still counts
        // as on UI.
        Host.Tap(OnButton);
        // The press and release of this drag are on UI as well, but its steps are not, so the map
        // moves by the full 60 pixels.
        Host.Drag(OnButton, OnButton + new Vector2(60, 0), frames: 3);
        Host.Tap(Middle);

        Assert.Equal(["press on UI", "release on UI", "press on UI", "release on UI", "press", "release"], heard);
        Assert.Equal(new Vector2(60, 0), moved);
    }

    [Fact]
    public void A_button_in_the_world_takes_clicks_and_leaves_drags_to_the_map()
    {
        Make("""
            <Node><Camera name="eye" orthographic-size="5" />
              <Canvas mode="world" camera="eye" size="1 1" scale="0.01 0.01"><Button with="Image" size="200 200" /></Canvas></Node>
            """).GetInChildren<Button>()!.Clicked += () => heard.Add("click");
        var moved = Vector2.Zero;
        Input.OnPanning += (_, _, step, overUi) => moved += overUi ? default : step;
        Host.RunFrames();

        Host.Tap(Middle);
        // Dragging from the button gives a press and a release but no second click, and the steps
        // go to the map.
        Host.Drag(Middle, Middle + new Vector2(60, 0), frames: 3);

        Assert.Equal(["press on UI", "click", "release on UI", "press on UI", "release on UI"], heard);
        Assert.Equal(new Vector2(60, 0), moved);
    }

    [Theory]
    [InlineData("switched off")]
    [InlineData("focus lost")]
    [InlineData("two lift together")]
    [InlineData("two lift in turn")]
    public void A_press_that_is_cut_short_is_released_once_and_as_no_tap(string how)
    {
        Host.Press(Middle);
        if (how == "switched off")
            Input.SetActive(false, this);
        else if (how == "focus lost")
            Host.Input.FeedCancel();
        else
            Host.Press(Middle / 2, finger: 1);
        Host.RunFrames(2);
        Host.Input.FeedRelease();
        // Without a frame in between, both fingers lift together. With one, the first is handled
        // before the second, and still only one release may be heard.
        if (how == "two lift in turn")
            Host.RunFrames();
        Host.Release(finger: 1);
        Host.RunFrames(2);
        Assert.Equal(["press", "release on UI"], heard);
    }

    [Fact]
    public void Gestures_rest_while_any_owner_has_them_off_until_a_logout()
    {
        Input.SetActive(false, "window");
        Input.SetActive(false, "province");
        // Each owner is counted by itself: "window" gives the gestures back, but "province" still
        // holds them off. The logout clears what is left.
        Input.SetActive(true, "window");
        Host.RunFrames();
        Host.Tap(Middle);
        Assert.Empty(heard);
        Client.Get<LogoutSignal.Trigger>().Fire();
        Host.RunFrames();
        Host.Tap(Middle);
        Assert.Equal(["press", "release"], heard);
    }

    [Fact]
    public void Spreading_fingers_zoom_in_and_fingers_on_one_spot_do_not_zoom()
    {
        List<float> factors = [];
        Input.OnPinching += (factor, _, _) => factors.Add(factor);
        Host.Press(Middle);
        Host.Press(Middle, finger: 1);
        // The fingers start at distance 0, from which no factor can be formed, so this move
        // reports nothing. The next one goes from 100 to 200 pixels and gives 100 / 200 = 0.5.
        Host.Move(Middle + new Vector2(100, 0), finger: 1);
        Host.Move(Middle + new Vector2(200, 0), finger: 1);
        Assert.Equal([0.5f], factors);
    }

    [Fact]
    public void The_event_handler_tells_clicks_from_slips_and_spreading_from_closing()
    {
        var handler = new Node("handler").Add<Tessary.Client.Engine.Input.EventHandler>();
        List<string> events = [];
        handler.OnMouse1Down += _ => events.Add("click");
        handler.OnPinchIn += (_, change) => events.Add($"in {change}");
        // A slip of 4 pixels is still a click, while the 5 pixels of the next drag are not.
        Host.Drag(Middle, Middle + new Vector2(4, 0), frames: 1);
        Host.Drag(Middle, Middle + new Vector2(5, 0), frames: 1);
        Host.Press(Middle);
        Host.Press(Middle + new Vector2(50, 0), finger: 1);
        // Spreading raises OnPinchIn with the old distance minus the new one, 50 - 80 = -30.
        // Closing to 60 afterwards does not raise it.
        Host.Move(Middle + new Vector2(80, 0), finger: 1);
        Host.Move(Middle + new Vector2(60, 0), finger: 1);
        Assert.Equal(["click", "in -30"], events);
    }
}
