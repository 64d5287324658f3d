namespace Tessary.Platform.Tests.Ui;

public sealed class ControlTests : ScreenTest
{
    [Fact]
    public void One_toggle_of_a_group_is_on()
    {
        Show("""
            <ToggleGroup name="group">
              <Toggle name="a" with="TouchArea" anchor="0 0 0.5 1" group="group" is-on="true"><Node name="checkmark" /></Toggle>
              <Toggle name="b" with="TouchArea" anchor="0.5 0 1 1" group="group"><Node name="checkmark" /></Toggle>
            </ToggleGroup>
            """);
        var (a, b, heard) = (The<Toggle>("a"), The<Toggle>("b"), new List<string>());
        Assert.Equal((true, false), (a.Checkmark!.ActiveSelf, b.Checkmark!.ActiveSelf));
        a.ValueChanged += on => heard.Add($"a {on}");
        b.ValueChanged += on => heard.Add($"b {on}");

        Host.Click(b);
        Host.Click(b);
        Assert.Equal(["a False", "b True"], heard);
        Assert.Equal((false, true), (a.Checkmark.ActiveSelf, b.Checkmark.ActiveSelf));
    }

    [Fact]
    public void A_slider_follows_the_finger_in_whole_steps_and_its_ends()
    {
        Show("""
            <Slider with="TouchArea" value="4" max-value="10" whole-numbers="true">
              <Node name="fillRect" /><TouchArea name="handleRect" size="40 20" />
            </Slider>
            """);
        var (slider, heard) = (The<Slider>(), new List<float>());
        slider.ValueChanged += heard.Add;
        Assert.Equal("0 0 80 100, 60 40 40 20", Boxes("fillRect handleRect"));

        Host.Drag(new Vector2(98, 50), new Vector2(138, 50), frames: 1);
        Host.Tap(new Vector2(178, 5));
        slider.MaxValue = 5;
        slider.SetWithoutNotify(-3);
        Assert.Equal([6, 9, 5], heard);
        Assert.Equal(0, slider.Value);
    }

    [Fact]
    public void A_dropdown_lists_its_options_above_all_and_closes_in_three_ways()
    {
        Show("""
            <Dropdown with="TouchArea" anchor="top-left" size="100 20" options="one two three">
              <Text name="caption" />
              <VerticalLayoutGroup name="list" anchor="fill-bottom" pivot="0.5 1" ContentSizeFitter.vertical="preferred">
                <Toggle size="0 20"><Text /></Toggle>
              </VerticalLayoutGroup>
            </Dropdown>
            <TouchArea anchor="0 0 1 0.7" />
            """);
        var (dropdown, heard) = (The<Dropdown>(), new List<int>());
        dropdown.ValueChanged += heard.Add;

        Host.Click(dropdown);
        Assert.Equal([false, true, true, true], Named("popup").Find("list")!.Children.Select(item => item.ActiveSelf));
        Host.Tap(new Vector2(50, 30));
        Assert.Equal((false, "three"), (dropdown.IsOpen, dropdown.Caption!.Text));

        Host.Click(dropdown);
        Host.Tap(new Vector2(150, 30));
        Assert.False(dropdown.IsOpen);
        Host.Click(dropdown);
        Host.PressKey(Key.Escape);
        Assert.Equal((false, false, 2), (dropdown.IsOpen, Host.Input.BackPressed, Assert.Single(heard)));
    }
}
