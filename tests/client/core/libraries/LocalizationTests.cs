/*
 * Exercises the localization service from key lookup, plural choice and parameter filling to
 * labels, dates and the choice of a locale. The test class is its own loader: the constructor
 * hands it to the shared service and starts in en_DK, and only a switch to de_DE delivers texts.
 * Tests that need translations therefore switch first, while the others see the keys' own text.
 * The host's desktop language stands for the computer's setting, which is separate from the game's
 * language.
 */
using System.Globalization;
using Tessary.Client.Core.Libraries.Localization.Components;

namespace Tessary.Client.Tests.Core.Libraries;

public sealed class LocalizationTests : StageTest, ILocalisationLoader
{
    /// <summary>
    /// Holds one entry per case: three plural forms, an empty list that makes "x|Retry" fall back
    /// to "Retry", a plain text and a unit used by the time display. The part of a key before the
    /// first bar is never shown.
    /// </summary>
    private const string German =
        """{ "n|%d coins": ["%d A", "%d B", "%d C"], "x|Retry": [], "x|Close": "Zu", "%s m": "%s Min" }""";

    public LocalizationTests() => Service.Init(Locale.en_DK, [Locale.en_DK, Locale.pt_PT, Locale.pt_BR, Locale.de_DE], this);

    private static ILocalizationService Service => LocalizationService.Instance;

    void ILocalisationLoader.LoadLocalisationData(Locale locale, Action<LocalizationDataCollection> onLoaded, Action? onFailed)
    {
        // For other locales neither callback is called, so such a load simply never completes.
        if (locale == Locale.de_DE)
            onLoaded(LocalizationDataCollection.Parse(System.Text.Encoding.UTF8.GetBytes(German)));
    }

    /// <summary>
    /// With three forms, the count minus one picks the form and is held within 0 to 2: -5, 0 and 1
    /// give A, 2 gives B, and 3 or 100 give C.
    /// </summary>
    [Theory]
    [InlineData(-5, "-5 A")]
    [InlineData(0, "0 A")]
    [InlineData(1, "1 A")]
    [InlineData(2, "2 B")]
    [InlineData(3, "3 C")]
    [InlineData(100, "100 C")]
    public void A_count_chooses_the_plural_form(int count, string expected)
    {
        Service.Switch(Locale.de_DE);
        Assert.Equal(expected, this._("n|%d coins", count));
    }

    /// <summary>
    /// A missing %d becomes empty, while a missing {1} leaves the whole text unfilled. "%sd" is no
    /// placeholder but still uses up "a", so the later %s gets "b". Inserted text is not scanned
    /// again, which is why a parameter "%s" survives. Once a text contains {0}, its %s is left
    /// alone.
    /// </summary>
    [Theory]
    [InlineData("x|Retry", "Retry")]
    [InlineData("a|b|c", "b|c")]
    [InlineData("x|{0} needs help", "{0} needs help")]
    [InlineData("%d of %d", "3 of 10", 3, 10)]
    [InlineData("%d of %d", "3 of ", 3)]
    [InlineData("%s has %d", "ann has 5", "ann", 5)]
    [InlineData("%sd and %s", "%sd and b", "a", "b")]
    [InlineData("%s and %s", "%s and b", "%s", "b")]
    [InlineData("%s or {0}", "%s or 1234", 1234)]
    [InlineData("{2}{1}{0}", "cba", "a", "b", "c")]
    [InlineData("{0} and {1}", "{0} and {1}", "a")]
    public void Parameters_are_filled_in(string key, string expected, params object?[] parameters)
    {
        Service.Switch(Locale.de_DE);
        // Without parameters the short overload is called, so "{0} needs help" is shown as it
        // stands.
        Assert.Equal(expected, parameters.Length == 0 ? this._(key) : this._(key, parameters));
    }

    /// <summary>
    /// The computer's own culture decides the format when it speaks the game's language, so en-GB
    /// keeps 31/12/2026 under en_DK, whereas a German computer gets 12/31/2026 there. Swedish
    /// culture data may use a typographic minus, yet "-5" must keep the plain hyphen.
    /// </summary>
    [Theory]
    [InlineData("en-US", Locale.de_DE, "12,3k", "31.12.2026")]
    [InlineData("de-DE", Locale.en_DK, "12.3k", "12/31/2026")]
    [InlineData("en-GB", Locale.en_DK, "12.3k", "31/12/2026")]
    [InlineData("sv-SE", Locale.sv_SE, "12,3k", "2026-12-31")]
    public void Numbers_and_dates_are_written_in_the_games_language_but_a_minus_as_servers_read_it(
        string computer, Locale language, string amount, string date)
    {
        Host.Desktop.Language = CultureInfo.GetCultureInfo(computer);
        Service.Switch(language);
        Assert.Equal((amount, date, "-5"), (12345.AsFormattedAmount(), $"{new DateTime(2026, 12, 31):d}", $"{-5}"));
    }

    [Fact]
    public void A_parameter_may_translate_while_it_is_filled_in() =>
        Assert.Equal("1m 01s, then 02s", this._("{0}, then {1}", new RemainingTime(61), new RemainingTime(2)));

    [Fact]
    public void A_switch_reaches_every_label_before_it_is_announced_and_a_failed_one_keeps_the_texts()
    {
        // The labels hang under an inactive panel, which shows that a switch also reaches texts
        // that are not visible.
        var hidden = new Node("panel");
        hidden.SetActive(false);
        var (plain, counted, listed) = (Label(), Label(), Label());
        plain.Key = "x|Close";
        // The 2 selects the plural form and the 7 is the number shown, so German gives "7 B"
        // although 7 alone would choose C.
        counted.Node.Add<LocalizedTextEngineText>().Set("n|%d coins", 2, [7]);
        hidden.Add<MultiLocalizeEngineTextComponent>().Entries =
            [new() { Key = "lost" }, new() { Key = "x|Close", Text = listed }];
        CoreLogger.AddHandler(new CoreLoggerEngineHandler());
        List<string> events = [];
        Service.OnLanguageChanged += locale => events.Add($"{locale} {plain.Text} {counted.Text}");
        Service.OnLocalizationLoaded += _ => events.Add($"loaded {plain.Text} {counted.Text} {listed.Text}");

        Service.Switch(Locale.de_DE);
        Service.Switch(Locale.fr_FR);

        // The language change is announced while the old texts still stand, and the loaded event
        // follows once every label is updated. fr_FR is never loaded, so it is announced but the
        // German texts remain.
        Assert.Equal(["de_DE Close 7 coins", "loaded Zu 7 B Zu", "fr_FR Zu 7 B"], events);
        // 125 seconds are 2 minutes and 5 seconds. Minutes use the German "%s Min" without its
        // space, and seconds have no entry, so they keep the key's text.
        Assert.Equal("2Min 05s", TimeFormatting.GetRunningTimeDisplay(125));
        Assert.EndsWith("multi text component: panel entry: 1", Assert.Single(Host.Log.Errors));

        Text Label() => new Node("label", hidden).Add<Text>();
    }

    /// <summary>
    /// An exact match wins, then a locale of the same language, so pt-AO gets pt_PT although pt_BR
    /// is available too. Japanese has no relative in the list and gets en_DK.
    /// </summary>
    [Theory]
    [InlineData("pt-BR", Locale.pt_BR)]
    [InlineData("pt-AO", Locale.pt_PT)]
    [InlineData("de", Locale.de_DE)]
    [InlineData("ja-JP", Locale.en_DK)]
    public void The_closest_available_language_is_found(string culture, Locale expected)
    {
        Host.Desktop.Language = new(culture);
        Assert.Equal(expected, Service.GetMatchingLocaleForSystemLanguage());
    }

    /// <summary>
    /// Some languages lead to a related one, such as Catalan to es_ES, and the region may be
    /// ignored, as for sv-FI. Unsupported and empty names give Unknown, whose market is "en".
    /// </summary>
    [Theory]
    [InlineData("en-GB", Locale.en_DK, "en")]
    [InlineData("ca", Locale.es_ES, "es")]
    [InlineData("sr-Latn-RS", Locale.hr_HR, "hr")]
    [InlineData("zh-TW", Locale.zh_CN, "cn")]
    [InlineData("nb-NO", Locale.nb_NO, "no")]
    [InlineData("sv-FI", Locale.sv_SE, "se")]
    [InlineData("tr-TR", Locale.tr_TR, "tr")]
    [InlineData("uk-UA", Locale.Unknown, "en")]
    [InlineData("", Locale.Unknown, "en")]
    public void A_system_language_leads_to_a_locale_and_a_market(string culture, Locale locale, string market) =>
        Assert.Equal((locale, market), (SystemLanguages.Of(culture).ToLocale(), locale.ToMarketId()));

    [Fact]
    public void Composite_numbers_follow_the_device()
    {
        Host.Desktop.Language = new("de-AT");
        // The game's language is still en_DK here, so the dot as group separator can only come
        // from the device's culture.
        Assert.Equal("1.234", this._("{0:N0}", 1234));
    }
}
