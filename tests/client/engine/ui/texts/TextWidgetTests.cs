/*
 * Checks text widgets whose content changes by itself: countdowns, cut texts, counting numbers,
 * swapped colours and translated labels. The tests show a widget, change its value, width or
 * colour, advance simulated time or frames where needed, and compare the text or colour that
 * results. Several of them repeat or interrupt an action, since the widgets keep state between
 * calls, such as the running timer, the full text or the first colour.
 */
using Tessary.Client.Core.Frame.Settings;
using Tessary.Client.Engine.Ui.Texts;

namespace Tessary.Client.Tests.Engine.Ui.Texts;

public sealed class TextWidgetTests : WidgetTest
{
    [Fact]
    public void A_countdown_turns_red_on_its_last_day_and_finishes_only_its_latest_run()
    {
        // Bound before the countdown is shown, so the settings are there when it asks for its
        // colours.
        Container.Bind<ISettings>().To<ScriptableObjectSettings>();
        var colors = Container.Resolve<ISettings>().GetFontColors()!;
        var countdown = Show<CountDownText>("""<Use template="Widgets/CountdownButton" />""");
        var label = Named(countdown.Node, "label").Require<Text>();
        var finished = new List<string>();

        // 86,400 seconds is exactly one day, which still counts as white; after 1.1 seconds less
        // than a day is left and the colour turns.
        countdown.StartTimer(86_400, doesTextColorChange: true, () => finished.Add("day"));
        Assert.Equal(colors.White, label.Color);
        Host.RunFor(1.1);
        Assert.Equal(colors.BrightNegative, label.Color);

        // Replaces the run of a day, whose callback must never be heard. The skip of two days
        // would otherwise bring both runs to their end.
        countdown.StartTimer(3, doesTextColorChange: false, () => finished.Add("seconds"));
        Assert.Equal("03s", label.Text);
        Host.Skip(TimeSpan.FromDays(2));
        countdown.StartTimer(3, doesTextColorChange: false, () => finished.Add("destroyed"));
        // Destroyed with the timer still running, so its callback must stay silent.
        countdown.Node.Destroy();
        Host.RunFor(4);

        Assert.Equal(["seconds"], finished);
    }

    /// <summary>
    /// Cutting after a space drops the broken word, so "Ancient won..." becomes "Ancient ...".
    /// Where only the dots would fit, nothing is written at all.
    /// </summary>
    [Theory]
    [InlineData("Ancient wonders", false, "Ancient wonders")]
    [InlineData("Ancient won...", false, "Ancient won...")]
    [InlineData("Ancient won...", true, "Ancient ...")]
    [InlineData("...", false, "")]
    public void A_text_is_cut_to_its_width_and_grows_back(string roomFor, bool afterSpace, string expected)
    {
        var label = Show<EllipsisText>($"""
            <EllipsisText size="900 40" key="Ancient wonders" insert-ellipsis-after-space="{afterSpace}" />
            """);

        // The width is measured from the shaped text itself, with one unit to spare, so the cases
        // do not rest on fixed font widths.
        label.Node.SetSize(Axis.Horizontal, label.Shape(roomFor).WidthOf(0, roomFor.Length, label.FontSize) + 1);
        Assert.Equal(expected, label.Text);

        // The cut must not touch the stored text, or it could not grow back.
        label.Node.SetSize(Axis.Horizontal, 900);
        Assert.Equal(("Ancient wonders", "Ancient wonders"), (label.Text, label.Key));
    }

    [Fact]
    public void In_a_layout_a_text_is_cut_only_at_its_size_limit()
    {
        var label = Show<EllipsisText>("""
            <Node style="line" size="900 40"><EllipsisText with="UILayoutSizeLimit" max-width="200" text="Elm" /></Node>
            """);

        // The layout gives the node the width its text needs, so a longer word must not be cut to
        // the width that "Elm" had.
        label.Text = "Aldermoor";
        Host.RunFrames();
        Assert.Equal("Aldermoor", label.Text);

        label.Text = "The Fellowship of the Wandering Alder Trees";
        Host.RunFrames();
        Assert.Equal(200, label.Node.Size.X);
        Assert.EndsWith("...", label.Text);
    }

    [Fact]
    public void A_number_counts_to_its_latest_target_and_survives_being_hidden()
    {
        var number = Show<AnimatedNumber>("""<AnimatedNumber />""");

        number.Set(1000);
        Host.RunFor(0.3);
        Assert.InRange(int.Parse(number.Text), 450, 550);
        // A count takes about 0.6 seconds, as half of it is done after 0.3. A target set midway is
        // reached 0.34 seconds later, so it joins the running count and does not begin a full one.
        number.Set(20_000);
        Host.RunFor(0.34);
        Assert.Equal("20.0k", number.Text);

        number.Set(100);
        Host.RunFor(0.2);
        // Hiding ends the count at its target, since nobody can see the steps in between.
        number.Node.SetActive(false);
        Assert.Equal("100", number.Text);

        number.Node.SetActive(true);
        // Starts from the 100 shown: halfway to 300 is about 200.
        number.Set(300);
        Host.RunFor(0.3);
        Assert.InRange(int.Parse(number.Text), 190, 210);
    }

    [Fact]
    public void An_alternative_colour_is_taken_back_and_gives_no_label_a_shadow()
    {
        var colors = Show<AlternativeTextColor>("""
            <Text with="AlternativeTextColor" style="text" alternative-color="@cream" />
            """);
        var label = colors.Node.Require<Text>();
        var ink = label.Color;

        colors.ApplyAlternativeColor();
        // Applied twice on purpose: the second call must not take the alternative colour for the
        // original one that ResetColor brings back.
        colors.ApplyAlternativeColor();
        Assert.Equal((Color.Parse("#fff3d6"), 0), (label.Color, label.ShadowColor.A));

        colors.ResetColor();
        Assert.Equal(ink, label.Color);
    }

    [Fact]
    public void Labels_are_translated_by_their_entries()
    {
        // The entry names its label by node name and its translation by key; the label itself has
        // no text of its own.
        var texts = Show<BrixLocalizationComponent>("""
            <BrixLocalizationComponent>
              <BrixLocalizationComponent.entries><Item key="GUILDS|Members" text="label" /></BrixLocalizationComponent.entries>
              <Text name="label" />
            </BrixLocalizationComponent>
            """);

        Assert.Equal("Members", TextOf(texts, "label"));
    }
}
