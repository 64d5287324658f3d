/*
 * Checks how the input module passes presses and keys on to the user interface. One test counts
 * the reports of a pressed button, the other follows a held arrow key and Enter on the selected
 * button. A listener on the button's node records the moves it receives.
 */
using Tessary.Client.Engine.Input;

namespace Tessary.Client.Tests.Engine.Input;

public sealed class InputModuleTests : MapTest
{
    [Fact]
    public void A_working_button_tells_once_that_it_is_pressed()
    {
        var pressed = 0;
        Client.Get<IQuorStandaloneInputModule>().ButtonPressed += () => pressed++;
        Host.Press(OnButton);
        Assert.Equal(1, pressed);
        Host.Release();

        // With multitouch off, the second finger on the button is ignored, so the count stays at
        // 1.
        Client.Get<IQuorStandaloneInputModule>().IsMultitouchEnabled = false;
        Host.Press(Middle);
        Host.Press(OnButton, finger: 1);
        Host.Release(finger: 1);
        Host.Release();

        Button.Interactable = false;
        Host.Tap(OnButton);
        Assert.Equal(1, pressed);
    }

    [Fact]
    public void A_held_arrow_repeats_after_a_pause_and_Enter_clicks_the_selected_button()
    {
        var (listener, clicks) = (Button.Node.Add<Listener>(), 0);
        Button.Clicked += () => clicks++;
        Button.Select();
        Host.Input.FeedKeyDown(Key.Left);
        Host.RunFor(0.48);
        Assert.Equal([-Vector2.UnitX], listener.Moves);
        // Only the first move has come after 0.48 seconds. Two more follow by 0.70, so repeats
        // come faster than the first pause.
        Host.RunFor(0.22);
        Assert.Equal(3, listener.Moves.Count);
        Host.PressKey(Key.Enter);
        Assert.Equal(1, clicks);
    }

    private sealed class Listener : Component, INavigationHandler
    {
        public List<Vector2> Moves { get; } = [];

        public void OnMove(Vector2 direction) => Moves.Add(direction);

        public void OnSubmit()
        {
        }

        public void OnCancel()
        {
        }
    }
}
