/*
 * Plays touches, drags and mouse moves on a headless screen and checks which node hears them, in
 * what order, and when a press is refused because what lies under it has just changed. A test
 * shows its markup, subscribes to the nodes, drives Host and compares the list of what was heard.
 * Subscribing comes after Show, since names are looked up below the root that Show sets.
 */
namespace Tessary.Platform.Tests.Ui;

public sealed class PointerTests : ScreenTest
{
    /// <summary>
    /// The middles of the screen's two halves, which anchors such as "0 0 0.5 1" split at x = 100.
    /// </summary>
    private static readonly Vector2 Left = new(50, 50), Right = new(150, 50);

    /// <summary>
    /// Shared by the handlers of one test. xUnit makes a new instance for each case, so it starts
    /// empty.
    /// </summary>
    private readonly List<string> heard = [];

    /// <summary>
    /// Later siblings lie on top, so b covers a in the first case, unless a sorting order lifts an
    /// earlier one. A group that blocks no raycasts also silences a canvas nested in it, while an
    /// alpha of 0 changes nothing. In the last case Left is outside the 10 by 10 mask, and a scale
    /// of 0 leaves nothing to hit.
    /// </summary>
    [Theory]
    [InlineData("""<TouchArea name="a" /><TouchArea name="b" />""", "b")]
    [InlineData("""<TouchArea name="a" /><TouchArea raycast-target="false" /><TouchArea active="false" />""", "a")]
    [InlineData("""<Canvas sorting-order="1"><TouchArea name="a" /></Canvas><TouchArea />""", "a")]
    [InlineData("""<TouchArea name="a" /><Canvas sorting-order="1" GraphicRaycaster.enabled="false"><TouchArea /></Canvas>""",
        "a")]
    [InlineData("""
        <TouchArea name="a" />
        <CanvasGroup blocks-raycasts="false">
          <Canvas sorting-order="1">
            <TouchArea />
          </Canvas>
        </CanvasGroup>
        """, "a")]
    [InlineData("""<CanvasGroup alpha="0"><TouchArea name="a" /></CanvasGroup>""", "a")]
    [InlineData("""<TouchArea name="a" size="10 10" raycast-margin="50" />""", "a")]
    [InlineData("""<Mask size="10 10"><TouchArea size="200 100" /></Mask><TouchArea scale="0" />""", null)]
    public void The_topmost_graphic_that_takes_touches_is_hit(string markup, string? name)
    {
        Show(markup);
        Assert.Equal(name, Host.Stage.Get<EventSystem>().Raycast(Left)?.Name);
    }

    [Fact]
    public void A_drag_ends_the_press_enters_its_target_and_drops_before_it_ends()
    {
        Show("""<Node name="a" anchor="0 0 0.5 1"><Button with="TouchArea" /></Node><TouchArea name="b" anchor="0.5 0 1 1" />""");
        Named("a").Add(new Listener(heard));
        Named("b").Add(new Listener(heard));
        The<Button>().Clicked += () => heard.Add("click");

        // Nine pixels are still a click. The next drag covers 100 and gives none, and a:enter does
        // not come again because the pointer stayed over a in between.
        Host.Drag(Left, Left + new Vector2(9, 0), frames: 1);
        Host.Drag(Left, Right, frames: 1);
        Assert.Equal("a:enter click a:exit b:enter a:begin a:drag b:drop a:end", string.Join(' ', heard));
    }

    [Fact]
    public void A_button_clicks_only_when_released_on_it_and_allowed_to()
    {
        Show("""<CanvasGroup><Button with="Image" color="#808080" anchor="0 0 0.5 1"><Text text="" /></Button></CanvasGroup>""");
        var button = The<Button>();
        button.Clicked += () => heard.Add("click");
        button.StateChanged += state => heard.Add($"{state}");

        // Sliding off gives Hovered Pressed Normal and no click. The cancelled press gives Hovered
        // Pressed Hovered, the real click Pressed Hovered click, and the disabled group adds
        // Disabled alone.
        Host.Drag(Left, Right, frames: 1);
        Host.Press(Left);
        Assert.Equal("6E6E6E", Colors("50 50"));
        Host.Input.FeedCancel();
        Host.RunFrames();
        Host.Click(button);
        The<CanvasGroup>().Interactable = false;
        Host.Click(button);
        Assert.Equal("Hovered Pressed Normal Hovered Pressed Hovered Pressed Hovered click Disabled", string.Join(' ', heard));
    }

    [Fact]
    public void A_module_of_ones_own_hears_presses_and_can_ignore_second_fingers()
    {
        Show("""
            <Button name="a" with="TouchArea" anchor="0 0 0.5 1" />
            <Button name="b" with="TouchArea" anchor="0.5 0 1 1" />
            """);
        Root.Add(new Module(heard) { IsMultitouchEnabled = false });

        Host.Tap(Left);
        // Follows the tap closely and so counts as click 2. Finger 1 on b leaves no entry, and
        // after the 0.4 s the count starts again at 1.
        Host.Press(Left);
        Host.Press(Right, finger: 1);
        Host.Release();
        Host.Release(finger: 1);
        Host.RunFor(0.4);
        Host.Tap(Left);
        Assert.Equal(["a1", "a2", "a1"], heard);
    }

    [Fact]
    public void A_world_canvas_is_touched_through_the_camera_and_below_any_overlay()
    {
        Load("""
            <Node>
              <Camera position="5 5" />
              <Canvas mode="world" sorting-order="9" size="1 1" position="7 5">
                <Button with="TouchArea" />
              </Canvas>
            </Node>
            """);
        var button = The<Button>();
        button.Clicked += () => heard.Add("click");
        // The canvas is 2 units right of the camera and the tap 20 pixels right of the middle, so
        // a unit is 10 pixels and the button spans x from 115 to 125.
        Host.Tap(new Vector2(120, 50));
        // Show replaces Root but leaves the earlier nodes on the stage, so the button must be kept
        // in a variable. The overlay covers it despite its sorting order of 9.
        Show("<TouchArea />");
        Assert.Throws<InvalidOperationException>(() => Host.Click(button));
        Assert.Single(heard);
    }

    [Fact]
    public void A_finger_that_is_gone_is_over_nothing_and_a_destroyed_button_stays_silent()
    {
        Show("""<Button with="TouchArea" />""");
        The<Button>().Clicked += () => heard.Add("click");
        Host.Press(Left, finger: 1);
        Assert.True(Host.Stage.Get<EventSystem>().IsPointerOverUi(1));
        The<Button>().DestroyNow();
        Host.Release(finger: 1);
        Host.RunFrames();
        Assert.False(Host.Stage.Get<EventSystem>().IsPointerOverUi(1));
        Assert.Empty(heard);
    }

    /// <summary>
    /// Once a has vanished, b hears a tap in the same place after 0.5 s but not after 0.1 s. Five
    /// pixels away still counts as the same place, 100 pixels away does not.
    /// </summary>
    [Theory]
    [InlineData(50, 0.1, "a")]
    [InlineData(50, 0.5, "a b")]
    [InlineData(55, 0.1, "a")]
    [InlineData(150, 0.1, "a b")]
    public void A_second_click_reaches_what_took_a_button_s_place_only_once_that_was_seen(float x, double pause, string expected)
    {
        Show("""<Button name="b" with="TouchArea" /><Button name="a" with="TouchArea" />""");
        The<Button>("a").Clicked += () => Named("a").SetActive(false);
        Listen("a", "b");

        Host.Tap(Left);
        Host.RunFor(pause);
        Host.Tap(Left with { X = x });

        Assert.Equal(expected, string.Join(' ', heard));
    }

    [Theory]
    [InlineData("a", "a a")]
    [InlineData("b", "a")]
    public void After_a_long_wait_under_a_veil_a_press_reaches_what_was_there_before(string under, string expected)
    {
        Show("""<Button name="b" with="TouchArea" active="false" /><Button name="a" with="TouchArea" /><Node name="veil" with="TouchArea" active="false" />""");
        Named("veil").GetOrAdd<Veil>();
        Listen("a", "b");
        Host.Tap(Left);
        Named("veil").SetActive(true);
        // Time under the veil does not make b known: a, seen before it, hears the next tap at
        // once, while b, new beneath it, does not.
        Host.RunFor(2);

        Named("veil").SetActive(false);
        Named("a").SetActive(under == "a");
        Named("b").SetActive(under == "b");
        Host.Tap(Left);

        Assert.Equal(expected, string.Join(' ', heard));
    }

    [Fact]
    public void On_a_slow_machine_a_second_click_is_heard_late_and_was_still_too_soon()
    {
        Show("""<Button name="b" with="TouchArea" /><Button name="a" with="TouchArea" />""");
        The<Button>("a").Clicked += () => Named("a").SetActive(false);
        Listen("a", "b");
        Host.Tap(Left);
        Host.FrameLength = TimeSpan.FromSeconds(0.3);
        // Two frames make 0.6 s, more than the pause that suffices at normal speed, yet the tap on
        // b is refused.
        Host.RunFrames(2);
        Host.Tap(Left);
        Assert.Equal(["a"], heard);
    }

    [Fact]
    public void Quick_clicks_on_one_button_all_count_until_it_means_something_else()
    {
        Show("""<Button name="a" with="TouchArea" />""");
        Listen("a");
        The<Button>().Meaning = (1, "ticket");
        for (var i = 0; i < 5; i++)
        {
            Host.Tap(Left);
            Host.RunFrames(2);
            // Setting an equal value changes nothing, so three taps count. After the third the
            // number becomes 25, and the last two taps of the loop are dropped.
            The<Button>().Meaning = (i < 2 ? 1 : 25, "ticket");
        }

        Assert.Equal(3, heard.Count);
        Host.RunFor(0.5);
        Host.Tap(Left);
        Assert.Equal(4, heard.Count);
    }

    [Fact]
    public void A_row_that_takes_another_item_spares_it_and_an_item_is_known_again_on_any_row()
    {
        Show(
            """<Node name="a"><Button with="TouchArea" /></Node><Node name="b" active="false"><Button with="TouchArea" /></Node>""");
        Listen("a", "b");
        Topic.Set(Named("a"), "first");
        Topic.Set(Named("b"), "first");
        Host.Tap(Left);
        // b now covers a but carries the topic just tapped, so it hears the next tap without a
        // pause. Under the topic "second" it is new again and the last tap is lost.
        Named("b").SetActive(true);
        Host.Tap(Left);
        Topic.Set(Named("b"), "second");
        Host.Tap(Left);
        Assert.Equal("a b", string.Join(' ', heard));
    }

    [Fact]
    public void A_hand_that_creeps_onto_a_button_may_click_at_once_but_not_what_slides_under_it()
    {
        Show("""<Button name="a" with="TouchArea" size="50 50" anchor="bottom-left" />""");
        Listen("a");
        // The button ends at x = 50, and here the pointer moves onto it, so the tap counts. Later
        // the button moves to span 50 to 100 under a pointer resting at 80, and the tap is
        // refused.
        Host.Move(new Vector2(54, 20));
        Host.RunFor(1);
        Host.Move(new Vector2(48, 20));
        Host.Tap(new Vector2(48, 20));
        Assert.Single(heard);

        Host.Move(new Vector2(80, 20));
        Host.RunFor(1);
        Named("a").Position += new Vector2(50, 0);
        Host.RunFrames(2);
        Host.Tap(new Vector2(80, 20));
        Assert.Single(heard);
    }

    /// <summary>
    /// Finds buttons on inactive nodes too, and records the name asked for, since the button may
    /// sit on a nameless child.
    /// </summary>
    private void Listen(params string[] names) =>
        Array.ForEach(names, name => Named(name).GetInChildren<Button>(true)!.Clicked += () => heard.Add(name));

    private sealed class Veil : Component, IVeil;

    private sealed class Module(List<string> heard) : InputModule
    {
        protected override void OnPressed(PointerEvent pointer) => heard.Add($"{pointer.Pressed?.Name}{pointer.ClickCount}");
    }

    private sealed class Listener(List<string> heard)
        : Component, IPointerEnterHandler, IPointerExitHandler, IBeginDragHandler, IDragHandler, IEndDragHandler, IDropHandler
    {
        public void OnPointerEnter(PointerEvent pointer) => heard.Add($"{Node.Name}:enter");

        public void OnPointerExit(PointerEvent pointer) => heard.Add($"{Node.Name}:exit");

        public void OnBeginDrag(PointerEvent pointer) => heard.Add($"{Node.Name}:begin");

        public void OnDrag(PointerEvent pointer) => heard.Add($"{Node.Name}:drag");

        public void OnEndDrag(PointerEvent pointer) => heard.Add($"{Node.Name}:end");

        public void OnDrop(PointerEvent pointer) => heard.Add($"{Node.Name}:drop");
    }
}
