using Tessary.Client.Engine.Ui;
using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Engine.Ui.Pickers;

namespace Tessary.Client.Tests.Engine.Ui.Pickers;

public sealed class PickerTests : WidgetTest
{
    [Theory]
    [InlineData("minusButton", 7, 5, 5)]
    [InlineData("minusButton", 10, 5, 5)]
    [InlineData("minusButton", 0, 5, -3)]
    [InlineData("plusButton", 7, 5, 10)]
    [InlineData("plusButton", 10, 5, 15)]
    [InlineData("plusButton", 16_777_217, 1, 16_777_218)]
    [InlineData("plusButton", int.MaxValue - 1, 1000, int.MaxValue)]
    [InlineData("maxButton", 1, 5, int.MaxValue)]
    public void Buttons_step_to_the_next_multiple_within_the_bounds(string button, int from, int step, int expected)
    {
        var field = NumberField(
            $"""current-value="{from}" increment-value="{step}" minimum-value="-3" maximum-value="{int.MaxValue}" """);

        Host.Click(Named(field.Node, button));

        Assert.Equal((expected, $"{expected}"), (field.CurrentValue, TextOf(field, "label")));
    }

    [Theory]
    [InlineData("allow", 0, "12", 12)]
    [InlineData("round", 0, "12", 10)]
    [InlineData("ceil", 0, "12", 15)]
    [InlineData("floor", 0, "14", 10)]
    [InlineData("allow", -3, "-", 0)]
    [InlineData("allow", 4, "-", 4)]
    [InlineData("allow", 0, "99999999999", 100)]
    [InlineData("ceil", 0, "99999999999999999999999999999999999", 100)]
    [InlineData("prevent", 0, "12", 50)]
    public void Typed_numbers_follow_the_rule(string rule, int minimum, string typed, int expected)
    {
        var field = NumberField(
            $"""current-value="50" increment-value="5" minimum-value="{minimum}" free-text-behavior="{rule}" """);

        field.Select();
        Host.Type(typed);
        Host.PressKey(Key.Enter);

        Assert.Equal(expected, field.CurrentValue);
    }

    [Fact]
    public void Lowering_the_maximum_lowers_the_value_and_the_buttons_follow()
    {
        var field = NumberField("""current-value="50" """);
        var heard = new List<int>();
        field.ValueChanged += view => heard.Add(view.CurrentValue);

        field.MaximumValue = 60;
        field.MaximumValue = 20;

        var plus = Named(field.Node, "plusButton");
        Assert.Equal([20], heard);
        Assert.True(plus.Require<DesaturateShaderGroup>().IsDesaturated);
        Assert.False(plus.Require<Button>().Interactable || Named(field.Node, "maxButton").ActiveSelf);
    }

    [Theory]
    [InlineData("", 60, 25)]
    [InlineData("", 20, 20)]
    [InlineData("""pay-button="maxButton" """, 20, 20)]
    public void A_number_is_not_wiped_while_it_is_being_typed(string attributes, int newMaximum, int expected)
    {
        var field = NumberField(attributes);
        field.Select();
        Host.Type("25");

        field.MaximumValue = newMaximum;

        Assert.Equal("25", TextOf(field, "label"));
        Host.PressKey(Key.Enter);
        Assert.Equal((expected, $"{expected}"), (field.CurrentValue, TextOf(field, "label")));
    }

    [Fact]
    public void A_typed_number_counts_again_once_its_limit_allows_it()
    {
        var field = NumberField("""pay-button="maxButton" """);
        field.Select();
        Host.Type("25");

        field.MaximumValue = 20;
        field.MaximumValue = 60;

        Assert.Equal((25, "25"), (field.CurrentValue, TextOf(field, "label")));
    }

    [Theory]
    [InlineData("40", 1, 39)]
    [InlineData("040", 1, 39)]
    [InlineData("500", 0, 99)]
    [InlineData("5", 0, 20)]
    public void A_click_that_ends_typing_pays_only_a_number_that_was_seen(string typed, int paidAtOnce, int afterMinus)
    {
        var row = Show<LayoutGroup>("""
            <Node style="line">
              <Use template="Widgets/NumberField" name="amount" minimum-value="20" pay-button="pay" />
              <Use template="Widgets/Button" name="pay" size="200 80" />
            </Node>
            """).Node;
        var (field, pay, paid) = (Named(row, "amount").Require<IntegerNumberInputView>(), Named(row, "pay"), 0);
        pay.Require<Button>().Clicked += () => paid++;
        Type();

        // The hand moves during the click.
        Host.Drag(pay.WorldRect.Center, pay.WorldRect.Center + new Vector2(30, 0), frames: 2);
        Assert.Equal(paidAtOnce, paid);
        Host.RunFor(1);
        Host.Click(pay);
        Assert.Equal(paidAtOnce + 1, paid);

        Type();
        Host.Click(Named(field.Node, "minusButton"));
        Assert.Equal(afterMinus, field.CurrentValue);

        void Type()
        {
            Host.Click(Named(field.Node, "inputField"));
            Host.Type(typed);
        }
    }

    [Fact]
    public void A_number_that_no_limit_allows_stays_at_the_minimum()
    {
        var field = NumberField("""minimum-value="1" maximum-value="0" """);

        field.CurrentValue = 1;
        field.CurrentValue = 1;

        Assert.Equal(1, field.CurrentValue);
    }

    [Fact]
    public void A_picture_picker_goes_round()
    {
        var picker = Show<IconPicker>("""<Use template="Widgets/Picker" with="IconPicker" />""");
        Host.Click(Named(picker.Node, "nextButton"));
        picker.SetValues(["star", "key", "star", "crown"]);
        var heard = new List<string?>();
        picker.SetOnChangeListener(() => heard.Add(picker.GetValue()));

        Host.Click(Named(picker.Node, "previousButton"));
        picker.SetValue("unknown");
        picker.SetValue("star");
        Host.Click(Named(picker.Node, "nextButton"));

        Assert.Equal(["crown", "star", "star", "crown"], heard);
        Assert.Same(Icon("crown"), Named(picker.Node, "image").Require<Image>().Sprite);
    }

    [Fact]
    public void A_drop_down_fills_its_items_each_time_it_opens()
    {
        DialogHelper.Initialize(Container);
        Container.Bind<string[]>().ToInstance(["+10%", "+25%"]);
        var dropdown = Show<Dropdown>("""
            <Use template="Widgets/Dropdown" options="Small Large">
              <Set target="content" with="BonusList" /><Set target="item" with="BonusItem" />
            </Use>
            """);

        Host.Click(dropdown);
        Host.RunFrames();
        var items = dropdown.Node.GetAllInChildren<BonusItem>();

        Assert.Equal(
            [("+10%", true), ("+25%", false)],
            items.Select(item => (item.Option, Named(item.Node, "separator").ActiveSelf)));
        Host.Click(items[1]);
        Assert.Equal("Large", TextOf(dropdown, "caption"));
    }

    [Fact]
    public void A_drop_down_closes_only_when_its_options_change()
    {
        DialogHelper.Initialize(Container);
        var dropdown = Show<Dropdown>("""<Use template="Widgets/Dropdown" options="Small Large" />""");
        dropdown.Show();

        dropdown.Options = ["Small", "Large"];
        Assert.True(dropdown.IsOpen);
        dropdown.Options = ["Small"];
        Assert.False(dropdown.IsOpen);
    }

    private IntegerNumberInputView NumberField(string attributes) =>
        Show<IntegerNumberInputView>($"""<Use template="Widgets/NumberField" {attributes} />""");

    private sealed class IconPicker : SpriteCircleContentScroller<string>
    {
        protected override Sprite? GetSpriteForValue(string value) => Stage.Assets.Load<Sprite>($"ui/icons/ui_icon_{value}");
    }

    private sealed class BonusList : DropdownMediator<string>
    {
        private string[] options = [];

        protected override IReadOnlyList<string> GetViewOptions() => options;

        [Inject]
        private void Initialize(string[] bonuses) => options = bonuses;
    }

    private sealed class BonusItem : DropdownItemView<string>
    {
        public string Option { get; private set; } = "";

        public override void Setup(string option) => Option = option;
    }
}
