namespace Tessary.Platform.Tests.Ui;

public sealed class InputFieldTests : ScreenTest
{
    private InputField Field => The<InputField>("a");

    [Theory]
    [InlineData("", "one_two Left Left X", "one tXwo")]
    [InlineData("", "one_two ^Backspace Home Delete", "ne ")]
    [InlineData("", "one_two Home +^Right ^X End ^V", "twoone ")]
    [InlineData("", "abc ^A x", "x")]
    [InlineData("", "a👍🏽e\u0301 Backspace Left b", "ab👍🏽")]
    [InlineData("character-limit='4'", "abc👍de", "abcd")]
    [InlineData("kind='integer'", "-1a-2 Home 3", "-12")]
    [InlineData("kind='integer' text='0'", "2a5", "25")]
    [InlineData("kind='paragraphs'", "ab Enter cd Up x", "abx\ncd")]
    [InlineData("read-only='true' text='fixed'", "a Backspace ^A ^X", "fixed")]
    public void Keys_edit_the_text(string attributes, string keys, string text)
    {
        ShowFields(attributes);
        Host.Click(Field);
        foreach (var word in keys.Split(' '))
        {
            var modifiers = (word.Contains('^') ? KeyModifiers.Control : 0) | (word.Contains('+') ? KeyModifiers.Shift : 0);
            if (word is not ("X" or "3") && Enum.TryParse<Key>(word.TrimStart('+', '^'), out var key))
                Host.PressKey(key, modifiers);
            else
                Host.Type(word.Replace('_', ' '));
        }

        Assert.Equal(text, Field.Text);
    }

    [Fact]
    public void A_password_is_neither_shown_nor_copied_and_pasted_breaks_become_blanks_except_at_the_end()
    {
        ShowFields("kind='password'");
        Field.Select();
        Host.Desktop.Clipboard = "a\r\n<b>\r\n";
        Host.PressKey(Key.V, KeyModifiers.Control);
        Host.PressKey(Key.A, KeyModifiers.Control);
        Host.PressKey(Key.C, KeyModifiers.Control);
        Assert.Equal(("a <b>", "•••••", "a\r\n<b>\r\n"), (Field.Text, Field.Label!.Text, Host.Desktop.Clipboard));
        Assert.False(Field.Placeholder!.Enabled);
    }

    [Fact]
    public void Tab_enter_escape_and_a_click_elsewhere_end_the_editing()
    {
        ShowFields("");
        var (second, heard) = (The<InputField>("b"), new List<string>());
        Field.EditEnded += text => heard.Add($"ended {text}");
        second.Submitted += text => heard.Add($"submitted {text}");

        Host.Click(Field);
        Host.Type("x");
        Host.PressKey(Key.Tab);
        Assert.Equal(second.Node.WorldRect, Host.Input.TextEntryArea);
        Host.Input.FeedKeyDown(Key.Enter, isRepeat: true);
        Host.Type("y");
        Host.PressKey(Key.Enter);
        Field.Select();
        Host.PressKey(Key.Escape);
        Assert.False(Host.Input.BackPressed);
        Field.Select();
        Host.Tap(new Vector2(100, 30));
        Assert.Equal(["ended x", "submitted y", "ended x", "ended x"], heard);
        Assert.Null(Host.Input.TextEntryArea);
    }

    [Fact]
    public void Enter_in_a_text_of_several_lines_means_nothing_but_a_new_line()
    {
        ShowFields("kind='paragraphs'");
        Field.Select();
        Host.PressKey(Key.Enter);
        Assert.Equal(("\n", false), (Field.Text, Host.Input.WasPressed(Key.Enter)));
    }

    [Fact]
    public void A_held_enter_begins_new_lines_only_in_the_field_where_it_went_down()
    {
        ShowFields("kind='paragraphs'");
        The<InputField>("b").Submitted += _ => Field.Select();
        The<InputField>("b").Select();
        HoldEnter();
        Assert.Equal((true, ""), (Field.IsSelected, Field.Text));
        HoldEnter();
        Assert.Equal("\n\n", Field.Text);
        The<InputField>("b").Select();
        HoldEnter();
        Assert.Equal((true, "\n\n"), (Field.IsSelected, Field.Text));

        void HoldEnter()
        {
            Host.Input.FeedKeyDown(Key.Enter);
            Host.Input.FeedKeyDown(Key.Enter, isRepeat: true);
            Host.RunFrames(2);
        }
    }

    [Fact]
    public void The_mouse_selects_and_a_long_text_scrolls_to_the_caret()
    {
        ShowFields("text='one two three'");
        var layout = Field.Label!.TextLayout;
        Host.Drag(new Vector2(layout.CaretAt(1), 80), new Vector2(layout.CaretAt(6), 80), frames: 20);
        Assert.Equal("ne tw", Field.SelectedText);
        Host.Tap(new Vector2(layout.CaretAt(10), 80));
        Host.Tap(new Vector2(layout.CaretAt(10), 80));
        Assert.Equal("three", Field.SelectedText);

        Host.Type(new string('w', 40));
        Assert.Equal(200, Field.Label.Node.WorldRect.X + Field.Label.TextLayout.CaretAt(Field.CaretPosition), 0.1);
    }

    [Theory]
    [InlineData(false), InlineData(true)]
    public void The_first_click_selects_a_whole_number_and_the_next_one_sets_the_caret(bool hadFocusBefore)
    {
        ShowFields("kind='integer' text='500'");
        var layout = Field.Label!.TextLayout;
        var (first, last) = (new Vector2(layout.CaretAt(1), 80), new Vector2(layout.CaretAt(3), 80));
        if (hadFocusBefore)
            Field.Select();

        // The hand moves a little during the click.
        Host.Drag(first, first + new Vector2(9, 0), frames: 1);
        Assert.Equal("500", Field.SelectedText);
        Host.RunFor(0.4);
        Host.Tap(first);
        Host.Type("2");
        Assert.Equal("5200", Field.Text);

        Field.Deselect();
        Host.RunFor(0.4);
        Host.Drag(first, last);
        Assert.Equal("20", Field.SelectedText);
        Host.RunFor(0.4);
        Host.Tap(first);
        Host.Tap(first);
        Assert.Equal("5200", Field.SelectedText);
    }

    [Fact]
    public void A_text_that_comes_before_the_fields_width_is_not_scrolled_away()
    {
        ShowFields("");
        var width = Field.Node.Size.X;
        Field.Node.SetSize(Axis.Horizontal, 0);
        Field.Select();
        Field.Text = "Settler";
        Field.Node.SetSize(Axis.Horizontal, width);
        Assert.Equal(0, Field.Label!.Node.AnchoredPosition.X);
    }

    private void ShowFields(string attributes) => Show($"""
        <InputField name="a" anchor="fill-top" size="0 50" {attributes}><Text name="placeholder" text="Name" /></InputField>
        <InputField name="b" anchor="fill-bottom" size="0 20" />
        """);
}
