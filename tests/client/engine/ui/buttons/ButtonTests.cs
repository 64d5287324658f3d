using Tessary.Client.Engine.Ui.Buttons;

namespace Tessary.Client.Tests.Engine.Ui.Buttons;

public sealed class ButtonTests : WidgetTest
{
    private readonly List<string> clicks = [];

    [Fact]
    public void A_button_gives_way_while_pressed_and_clicks_only_while_active()
    {
        var button = Show<ButtonComponent>("""<Use template="Widgets/Button" key="Go" is-active="false" />""");
        button.AddOnClickListener(() => clicks.Add("go"));
        Host.Tap(button.Node);
        AssertLook(button, "grey");
        Assert.Empty(clicks);

        button.ActivateButton();
        Host.Press(button.Node.WorldRect.Center);
        AssertLook(button, "green_pressed");
        Host.Release();

        AssertLook(button, "green");
        Assert.Equal(["go"], clicks);
    }

    [Fact]
    public void A_behaviour_replaces_look_text_icon_and_handlers_also_before_the_button_is_shown()
    {
        var button = Make<ButtonComponent>("""<Use template="Widgets/Button" key="Old" active="false" />""");
        button.AddOnClickListener(() => clicks.Add("old"));

        button.SetButtonBehaviour(new Offer(clicks, Icon("clock")));
        button.Node.SetActive(true);
        Host.Click(button);

        AssertLook(button, "red");
        Assert.Equal(["offer"], clicks);
        Assert.Equal(("Sell", true), (TextOf(button, "label"), Named(button.Node, "icon").ActiveSelf));
        button.SetIcon(null);
        Assert.False(Named(button.Node, "icon").ActiveSelf);
    }

    [Theory]
    [InlineData(20, "-20%")]
    [InlineData(-20, "-20%")]
    [InlineData(0, "0%")]
    public void A_discount_reads_as_a_reduction(int percent, string badge)
    {
        var price = Show<ValueManipulationButtonComponent>("""
            <ValueManipulationButtonComponent>
              <Node name="originalValue" active="false"><Text name="originalValueText" /></Node>
              <Node name="manipulationBadge" active="false"><Text name="manipulationBadgeText" /></Node>
            </ValueManipulationButtonComponent>
            """);

        price.SetValueManipulation(150, percent);

        Assert.Equal(["150", badge], price.Node.GetAllInChildren<Text>().Select(text => text.Text));
    }

    [Fact]
    public void The_button_that_shortens_a_wait_has_only_its_latest_action()
    {
        var reduce = Show<ReduceTimeButton>(
            """<ReduceTimeButton><Use template="Widgets/Button" name="button" /></ReduceTimeButton>""");
        reduce.Show(() => clicks.Add("first"));
        reduce.Show(() => clicks.Add("second"));
        Host.Tap(reduce.Node);
        reduce.Hide();
        Host.Tap(reduce.Node);

        Assert.Equal(["second"], clicks);
    }

    private void AssertLook(ButtonComponent button, string look) =>
        Assert.Same(Host.Stage.Assets.Load<Sprite>($"ui/skin/button_{look}"), button.Node.Require<Image>().Sprite);

    private sealed class Offer(List<string> clicks, Sprite icon) : IButtonBehaviour
    {
        public ButtonStyleType GetStyle() => ButtonStyleType.Red;

        public string GetText() => "Sell";

        public bool GetEnabled() => true;

        public Sprite? GetIcon() => icon;

        public void OnClick() => clicks.Add("offer");
    }
}
