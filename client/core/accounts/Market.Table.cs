using Tessary.Client.Core.Frame.Entry;

namespace Tessary.Client.Core.Accounts;

public sealed partial class Market
{
    private static readonly string[] DEV_MARKETS = ["xa", "xb", "xc", "xd", "xs", "yy", "xx", "lo", "auto"];
    private static readonly string[] DEV_AND_BETA_MARKETS = [.. DEV_MARKETS, "zz"];

    public static readonly Market
        AUTOMATION_MARKET = new("auto"),
        XC_MARKET = new("xc"),
        XA_MARKET = new("xa"),
        XB_MARKET = new("xb"),
        XD_MARKET = new("xd"),
        XE_MARKET = new("xe"),
        XS_MARKET = new("xs"),
        YY_MARKET = new("yy"),
        XX_MARKET = new("xx"),
        DOCKER_MARKET = new("lo", name: "Docker"),
        BR_MARKET = new("br", Locale.pt_BR, "Português <size=30>(Brasil)</size>"),
        CZ_MARKET = new("cz", Locale.cs_CZ, "Čeština"),
        DE_MARKET = new("de", Locale.de_DE, "Deutsch"),
        DK_MARKET = new("dk", Locale.da_DK, "Dansk"),
        ES_MARKET = new("es", Locale.es_ES, "Español"),
        EN_MARKET = new("en", Locale.en_DK, "English <size=30>(International)</size>"),
        FI_MARKET = new("fi", Locale.fi_FI, "Suomi"),
        FR_MARKET = new("fr", Locale.fr_FR, "Français"),
        GR_MARKET = new("gr", Locale.el_GR, "ελληνικά"),
        HU_MARKET = new("hu", Locale.hu_HU, "Magyar"),
        IT_MARKET = new("it", Locale.it_IT, "Italiano"),
        NL_MARKET = new("nl", Locale.nl_NL, "Nederlands"),
        NO_MARKET = new("no", Locale.nb_NO, "Norsk Bokmål"),
        PL_MARKET = new("pl", Locale.pl_PL, "Polski"),
        PT_MARKET = new("pt", Locale.pt_PT, "Português"),
        RO_MARKET = new("ro", Locale.ro_RO, "Română"),
        RU_MARKET = new("ru", Locale.ru_RU, "русский"),
        SE_MARKET = new("se", Locale.sv_SE, "Svenska"),
        SK_MARKET = new("sk", Locale.sk_SK, "Slovenčina"),
        TR_MARKET = new("tr", Locale.tr_TR, "Türkçe"),
        US_MARKET = new("us", Locale.en_DK, "English <size=30>(US)</size>"),
        BETA_MARKET = new("zz", Locale.en_DK, "ZZ");

    public static readonly Market FALLBACK_MARKET =
        BuildDefines.IsBugBounty ? XS_MARKET : BuildDefines.IsExternalTest ? XE_MARKET : EN_MARKET;

    private static readonly Market[] availableMarkets = [.. MarketsOfThisBuild().Distinct()];

    /// <summary>Returns all markets of this build.</summary>
    public static IReadOnlyList<Market> GetAllMarkets() => availableMarkets;

    /// <summary>
    /// Returns the markets that players can choose. If another program runs the servers, these are all markets, because players
    /// may have accounts in any of them.
    /// </summary>
    public static IEnumerable<Market> GetOfferedMarkets() =>
        ServerSettings.Current.IsInThisProgram ? availableMarkets.Where(IsOffered) : availableMarkets;

    /// <summary>Returns <see cref="FALLBACK_MARKET"/> if this build has no market with that id.</summary>
    public static Market GetMarketById(string? id) => Find(id) ?? FALLBACK_MARKET;

    /// <summary>Returns the default market if this build has no market with that id.</summary>
    public static Market GetMarketOrFallback(string? id) => Find(id) ?? GetDefaultMarket();

    /// <summary>Returns the market for a new installation, which depends on the system's language and region.</summary>
    public static Market GetDefaultMarket()
    {
        if (BuildDefines.IsExternalTest)
            return XE_MARKET;
        if (BuildDefines.IsDevelopment)
            return BETA_MARKET;
        if (BuildDefines.IsUIAutomationActive)
            return XA_MARKET;
        var culture = Stage.Current.Get<HostDevice>().Language.Name;
        var language = SystemLanguages.Of(culture);
        var market = GetMarketById(language is SystemLanguage.English or SystemLanguage.Portuguese
            ? GetMarketByRegion(culture.Split('-', '_')[^1]).Id
            : language.ToLocale().ToMarketId());
        return IsOffered(market) ? market : FALLBACK_MARKET;
    }

    /// <param name="region">The country code in capital letters, such as "US".</param>
    public static Market GetMarketByRegion(string region) => region switch
    {
        "CA" or "US" => US_MARKET,
        "BR" => BR_MARKET,
        "PT" => PT_MARKET,
        _ => FALLBACK_MARKET,
    };

    private static bool IsOffered(Market market) =>
        ServerSettings.Current.OfferedMarkets is var offered && (offered.Count == 0 || offered.Contains(market.Id));

    private static Market? Find(string? id) => Array.Find(availableMarkets, market => market.Id == id);

    private static List<Market> MarketsOfThisBuild()
    {
        List<Market> markets = BuildDefines.IsUIAutomationActive ? [AUTOMATION_MARKET] : [];
        if ((BuildDefines.IsDevelopment || BuildDefines.IsEditor) && !BuildDefines.IsExternalTest)
            markets.AddRange(XA_MARKET, XC_MARKET, YY_MARKET, XB_MARKET, XD_MARKET, XE_MARKET, XS_MARKET, XX_MARKET);
        if (BuildDefines.IsEditor)
            markets.Add(DOCKER_MARKET);
        if (BuildDefines.IsBugBounty || BuildDefines.IsExternalTest)
            return [.. markets, FALLBACK_MARKET];
        return
        [
            .. markets, BR_MARKET, CZ_MARKET, DE_MARKET, DK_MARKET, ES_MARKET, EN_MARKET, FI_MARKET, FR_MARKET, GR_MARKET,
            HU_MARKET, IT_MARKET, NL_MARKET, NO_MARKET, PL_MARKET, PT_MARKET, RO_MARKET, RU_MARKET, SE_MARKET, SK_MARKET,
            TR_MARKET, US_MARKET, BETA_MARKET,
        ];
    }
}
