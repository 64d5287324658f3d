/*
 * Checks what opens and closes a tooltip: clicks, a resting mouse, presses elsewhere, and changes
 * to its trigger or the screen. Most tests create their trigger through the helper at the end,
 * which counts its Hiding events, then drive the host and compare the count with what is still
 * open. Hiding is raised when closing begins while IsOpen stays true until the animation ends, so
 * tests with animation settle before they expect a closed tooltip.
 */
using Tessary.Client.Engine.Ui.Tooltips;
using Tessary.Client.Game.Hud.Tooltips;

namespace Tessary.Client.Tests.Engine.Ui.Tooltips;

public sealed class TooltipTriggerTests : IDisposable
{
    /// <summary>
    /// Near the lower left corner, clear of the trigger in the middle of the screen.
    /// </summary>
    private static readonly Vector2 Away = new(20, 20);

    private readonly TooltipRig rig = new();
    /// <summary>
    /// Counts closings of triggers made by the helper, not of those nested in templates or passed
    /// as children.
    /// </summary>
    private int hidings;

    private HeadlessHost Host => rig.Host;

    public void Dispose() => rig.Dispose();

    [Fact]
    public void A_click_opens_it_until_the_next_press_even_on_its_own_text()
    {
        var trigger = Trigger();
        Host.Tap(trigger.Node);
        // Leaving with the mouse must not close what a click has opened.
        Host.Move(Away);
        Host.RunFor(1);
        Assert.Equal("Coins", rig.Open[0].Node.GetInChildren<Text>()!.Text);

        // The press alone, without a release, starts the closing, even on the tooltip's own body.
        Host.Press(rig.Body.Center);
        Assert.Equal((true, 1), (trigger.IsOpen, hidings));
        rig.Settle();
        Assert.False(trigger.IsOpen);
        Assert.Empty(rig.Open);
    }

    [Fact]
    public void The_resting_mouse_opens_it_until_it_leaves_and_a_passing_one_does_not()
    {
        var trigger = Trigger();
        // From -90 to 86 the mouse stays on the trigger, which is 200 wide. It must not open,
        // because the mouse keeps moving.
        for (var x = -90; x < 90; x += 4)
            Host.Move(trigger.Node.Position + new Vector2(x, 0));
        Assert.False(trigger.IsOpen);

        Host.RunFor(2);
        Assert.True(trigger.IsOpen);

        Host.Move(Away);
        rig.Settle();
        Assert.Equal((false, 1), (trigger.IsOpen, hidings));
    }

    [Fact]
    public void A_click_keeps_what_the_resting_mouse_opened_and_a_second_one_dismisses_it_for_good()
    {
        var trigger = Trigger();
        Host.Move(trigger.Node.Position);
        Host.RunFor(1);

        // The first click takes over what the mouse opened: nothing hides, and leaving no longer
        // closes it.
        Host.Tap(trigger.Node);
        Host.Move(Away);
        Host.RunFor(1);
        Assert.Equal((true, 0), (trigger.IsOpen, hidings));

        Host.Tap(trigger.Node);
        // The mouse still rests on the trigger, so this wait would show the tooltip coming back.
        Host.RunFor(2);
        Assert.False(trigger.IsOpen);
    }

    [Fact]
    public void Only_the_innermost_trigger_answers_the_mouse_and_it_replaces_the_open_tooltip()
    {
        var outer = Trigger(children: """<TextTooltip name="inner" with="TouchArea" key="Inner" anchor="left" size="40 40" />""");
        Host.Tap(outer.Node);
        Host.Move(Away);

        // This point lies on both triggers. A single open tooltip with the inner text proves that
        // the outer one neither answered nor stayed open.
        Host.Move(outer.Node.Find("inner")!.WorldRect.Center);
        Host.RunFor(2);

        Assert.Equal("Inner", Assert.Single(rig.Open).Node.GetInChildren<Text>()!.Text);
    }

    [Theory]
    [InlineData(0)]
    [InlineData(3)]
    [InlineData(11)]
    public void Fast_clicking_leaves_no_second_copy_and_tells_of_each_closing_once(int framesBetween)
    {
        // The waits of 0, 3 and 11 frames make the clicks land at different stages of opening and
        // closing. Gathering the instances seen allows a comparison with the number of closings.
        var trigger = Trigger();
        var copies = new HashSet<BrixTooltipComponent>();
        for (var click = 0; click < 25; click++)
        {
            Host.Tap(trigger.Node);
            Host.RunFrames(framesBetween);
            copies.UnionWith(rig.Open);
            Assert.InRange(rig.Open.Count, 0, 1);
        }

        // Closes whatever the last click may have left open.
        Host.Tap(Away);
        rig.Settle();
        Assert.Empty(rig.Open);
        // Without this, a run in which the tooltip opened only once would prove little.
        Assert.True(copies.Count > 1);
        Assert.Equal(copies.Count, hidings);
    }

    [Theory]
    [InlineData("destroy", 0)]
    [InlineData("destroy parent", 0)]
    [InlineData("destroy while closing", 1)]
    [InlineData("disable", 1)]
    [InlineData("hide parent", 1)]
    [InlineData("wheel", 1)]
    [InlineData("escape", 1)]
    [InlineData("resize", 1)]
    public void It_does_not_outlast_its_place(string change, int expectedHidings)
    {
        var trigger = Trigger();
        trigger.ShowTooltip();
        Host.RunFrames(3);

        // Destroying the trigger hides the tooltip without an event. In the combined case
        // HideTooltip runs first and has already raised one, so the order matters. The default arm
        // is the resize, and a misspelt name would land there too.
        Action act = change switch
        {
            "destroy" => trigger.DestroyNow,
            "destroy parent" => () => rig.Canvas.Node.Destroy(),
            "destroy while closing" => new Action(() => trigger.HideTooltip()) + trigger.Node.DestroyNow,
            "disable" => () => trigger.Enabled = false,
            "hide parent" => () => rig.Canvas.Node.SetActive(false),
            "wheel" => () => Host.Scroll(Away, 1),
            "escape" => () => Host.PressKey(Key.Escape),
            _ => () => rig.Client.Stage.ScreenSize = new Vector2(1280, 720),
        };
        act();
        rig.Settle();

        Assert.Empty(rig.Open);
        Assert.Equal(expectedHidings, hidings);
    }

    [Fact]
    public void It_can_wait_for_the_lifting_of_the_finger()
    {
        // Without animation the state can be checked right after the press and the release.
        var trigger = Trigger("""is-closing-on-touch-up="true" is-animatable="false" """);
        Host.Tap(trigger.Node);
        Host.Press(Away);
        Assert.True(trigger.IsOpen);
        Host.Release();
        Assert.False(trigger.IsOpen);
    }

    [Fact]
    public void It_lies_above_the_popup_of_its_trigger_and_its_own_buttons_leave_it_open()
    {
        rig.Client.Content.With("templates/quests/QuestTooltip.xml", """
            <Template based-on="Tooltips/Frame"><TextTooltipContent>
              <Text name="text" /><Button size="200 60"><Image /></Button>
            </TextTooltipContent></Template>
            """);
        // This image and the rig's canvas both have order 6020, so the tap reaches the button only
        // if the tooltip lies higher still.
        rig.Place<Canvas>("""<Canvas sorting-order="6020"><Image /></Canvas>""");
        rig.Canvas.SortingOrder = 6020;
        var trigger = Trigger("""dialog-name="QuestTooltip" """);
        trigger.ShowTooltip();
        rig.Settle();
        var (button, clicks) = (rig.Open[0].Node.GetInChildren<Button>()!, 0);
        button.Clicked += () => clicks++;

        Host.Tap(button.Node);

        Assert.Equal((1, 0), (clicks, hidings));
    }

    [Fact]
    public void A_tooltip_on_a_tooltip_leaves_the_first_open_and_goes_with_it()
    {
        rig.Client.Content.With("templates/quests/QuestTooltip.xml", """
            <Template based-on="Tooltips/Frame"><TextTooltipContent>
              <Text name="text" /><TextTooltip with="TouchArea" key="Inner" size="200 60" />
            </TextTooltipContent></Template>
            """);
        Host.Tap(Trigger("""dialog-name="QuestTooltip" """).Node);
        rig.Settle();

        Host.Tap(rig.Open[0].Node.GetInChildren<TextTooltip>()!.Node);
        rig.Settle();
        // The second tooltip gets the order one above the first. The orders are sorted because the
        // search promises no sequence.
        Assert.Equal([5000, 5001], rig.Open.Select(tooltip => tooltip.Canvas.SortingOrder).Order());

        // One press outside both has to close the pair.
        Host.Tap(Away);
        rig.Settle();
        Assert.Empty(rig.Open);
    }

    /// <summary>
    /// The settings are inserted as attributes of the tag, so they must not repeat with, key or
    /// size, which XML would reject.
    /// </summary>
    private TextTooltip Trigger(string settings = "", string children = "")
    {
        var trigger = rig.Place<TextTooltip>(
            $"""<TextTooltip with="TouchArea" key="Coins" size="200 50" {settings}>{children}</TextTooltip>""");
        trigger.Hiding += _ => hidings++;
        return trigger;
    }
}
