using SkiaSharp;
using Tessary.Platform.Tests.Ui;

namespace Tessary.Platform.Tests.Typography;

public sealed class TextTests : ScreenTest
{
    [Theory]
    [InlineData("a <b>b</b> <color=red>c</color><size=30>d</size>", "a b cd")]
    [InlineData("<color=\"#ff000080\">a</b></size>", "a")]
    [InlineData("1 < 2 <u> <color=nope> <size=x>", "1 < 2 <u> <color=nope> <size=x>")]
    public void Only_known_tags_vanish(string text, string plain) => Assert.Equal(plain, RichText.Strip(text));

    [Theory]
    [InlineData("aaa aaa aaa", "aaa aaa", "aaa aaa|aaa")]
    [InlineData("aaa   aaa", "aaaa", "aaa|aaa")]
    [InlineData("aaaaa", "aa", "aa|aa|a")]
    [InlineData("aa-aa", "aaaa", "aa-|aa")]
    [InlineData("a\r\n\na\n", "aaaa", "a||a|")]
    [InlineData("aa", "", "a|a")]
    public void Lines_break_between_words_if_they_can(string text, string asWideAs, string lines)
    {
        var layout = Set(text, new TextFormat(20), new Vector2(WidthOf(asWideAs) + 1, 500));
        Assert.Equal(lines, string.Join('|', layout.Lines.Select(line => layout.Text.Plain[line.Start..line.End])));
    }

    [Theory]
    [InlineData("aa aa aa aa aa a", "aa aa aa aa aa", "aa aa aa|aa aa a")]
    [InlineData("aa\naaaa aaaa aaaa a", "aaaa aaaa aaaa", "aa|aaaa aaaa|aaaa a")]
    [InlineData("a aaaaaaa", "aaaaaaa", "a|aaaaaaa")]
    public void Centred_lines_are_of_even_length(string text, string asWideAs, string lines)
    {
        var layout = Set(text, new TextFormat(20) { Alignment = Alignment.Center }, new Vector2(WidthOf(asWideAs) + 1, 500));
        Assert.Equal(lines, string.Join('|', layout.Lines.Select(line => layout.Text.Plain[line.Start..line.End])));
    }

    [Theory]
    [InlineData("aaa bbb ccc ddd", "aaa bbb ccc", "aaa bbb|ccc ddd")]
    [InlineData("aaa bbb\nccc", "aaa bbb ccc", "aaa bbb|ccc")]
    [InlineData("aaaaaaaa bbb", "aaaaaaaa", "aaaaaaaa|bbb")]
    public void No_word_is_left_alone_on_the_last_line_unless_somebody_writes(string text, string asWideAs, string lines)
    {
        var (format, box) = (new TextFormat(20), new Vector2(WidthOf(asWideAs) + 1, 500));
        string Lines(TextLayout layout) => string.Join('|', layout.Lines.Select(line => layout.Text.Plain[line.Start..line.End]));
        Assert.Equal(lines, Lines(Set(text, format, box)));
        Assert.StartsWith(asWideAs, Lines(Set(text.Replace('\n', ' '), format with { IsBeingTyped = true }, box)));
    }

    [Fact]
    public void Tags_change_widths_and_line_heights()
    {
        Assert.Equal(2 * WidthOf("word"), WidthOf("<size=40>word"), 0.01);
        var mixed = new ShapedText("word <b>word", Font.Parse("Alegreya Sans"), 20);
        Assert.True(mixed.WidthOf(5, 9, 20) > mixed.WidthOf(0, 4, 20));
        Assert.Equal(24 + 36, Set("a\na<size=150%>a", new TextFormat(20), new Vector2(500)).Bounds.Height, 0.01);
    }

    [Fact]
    public void A_counter_keeps_its_width() => Assert.Equal(WidthOf("48:00"), WidthOf("11:17"), 0.01);

    [Fact]
    public void Best_fit_shrinks_rather_than_cut_a_word_but_not_below_the_smallest_size()
    {
        var format = new TextFormat(40) { SmallestSize = 10 };
        var layout = Set("Marketplace", format, new Vector2(WidthOf("Marketplace"), 500));
        Assert.Single(layout.Lines);
        Assert.InRange(layout.Size, 19, 20);
        Assert.Equal(10, Set("Marketplace", format, new Vector2(5)).Size);
    }

    [Theory]
    [InlineData(false, 500, 1)]
    [InlineData(true, 50, 2)]
    public void An_ellipsis_ends_what_fits(bool wrap, float height, int lines)
    {
        var format = new TextFormat(20) { Ellipsis = true, Wrap = wrap };
        var layout = Set("one two three four five six seven eight", format, new Vector2(80, height));
        Assert.Equal((true, lines), (layout.IsShortened, layout.Lines.Count));
        Assert.InRange(layout.Lines[^1].Width, 40, 80);
        Assert.False(Set("one", format, new Vector2(80, 10)).IsShortened);
    }

    [Fact]
    public void A_character_that_the_font_lacks_comes_from_another() =>
        Assert.DoesNotContain(new ShapedText("AЖλ", Font.Parse("Cinzel Bold"), 20).Glyphs, glyph => glyph.Id == 0);

    [Fact]
    public void A_misspelt_family_is_refused_where_fonts_came_with_the_program()
    {
        Assert.SkipUnless(
            File.Exists(Path.Combine(AppContext.BaseDirectory, "fonts", "Cinzel_700Bold.ttf")), "No fonts were fetched.");

        Assert.Contains("Cinsel", Assert.Throws<FormatException>(() => Font.Parse("Cinsel Bold")).Message);
    }

    [Fact]
    public void A_label_draws_its_colours_outline_and_shadow_where_it_is_aligned()
    {
        Show("""
            <Text text="H&lt;color=#00ff00>H" font-size="40" color="#ff0000" alignment="right"
                  outline-width="2" outline-color="#0000ff" shadow-color="#ffffff" shadow-offset="0 -20" />
            """);
        using var picture = Host.TakePicture();
        var (red, green, blue, white) =
            (Middle(SKColors.Red), Middle(SKColors.Lime), Middle(SKColors.Blue), Middle(SKColors.White));
        Assert.True(140 < red.X && red.X < blue.X && blue.X < green.X);
        Assert.InRange(red.Y, 46, 54);
        Assert.InRange(white.Y, 66, 78);

        Vector2 Middle(SKColor color)
        {
            var places = picture.Pixels.Index().Where(pixel => pixel.Item == color).Select(pixel => pixel.Index).ToList();
            return new Vector2((float)places.Average(i => i % 200), (float)places.Average(i => i / 200));
        }
    }

    [Fact]
    public void A_key_follows_the_language_until_a_text_is_set()
    {
        Show("""<Text name="a" key="menu|Close" active="false" /><Text name="b" key="Open" />""");
        Assert.Equal("Close", The<Text>("a").Text);
        The<Text>("b").Text = "12";
        Host.Stage.Get<Wording>().Translate = key => key.ToUpperInvariant();
        Assert.Equal(("MENU|CLOSE", "12"), (The<Text>("a").Text, The<Text>("b").Text));
    }

    private static TextLayout Set(string text, TextFormat format, Vector2 box) =>
        new(new ShapedText(text, Font.Default, format.Size), format, box);

    private static float WidthOf(string text) => Set(text, new TextFormat(20), new Vector2(5000)).Bounds.Width;
}
