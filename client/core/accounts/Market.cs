using Tessary.Client.Core.Frame.Entry;

namespace Tessary.Client.Core.Accounts;

/// <summary>A regional master server with its own accounts, worlds, language and web links.</summary>
public sealed partial class Market : IServer
{
    private const string DISCORD_URL = "https://chat.tessary.example/invite";
    private const string SUPPORT_URL = "https://support.tessary.example/login/to/game/tessary/market/{0}";
    private const string ACCOUNT_DELETION_URL = "https://deletion.tessary.example/login";
    private const string STAGING_ACCOUNT_DELETION_URL = "https://deletion.staging.tessary.example/";
    private const string WIKI_URL = "https://{0}.wiki.tessary.example/";
    private const string PRIVACY_POLICY_URL = "https://legal.tessary.example/brix/{0}/privacy";
    private const string ZZ_WIKI_SUBDOMAIN = "en";
    private const string MARKET_ICON_FORMAT = "asset_ui_nationflag_{0}";
    private const string DEV_MARKET_DEFAULT_ICON_NAME = "dev";

    private readonly string? nativeName, ownAddress;

    private Market(
        string id, Locale locale = Locale.en_DK, string? nativeName = null, string? name = null, string? ownAddress = null)
    {
        Id = id;
        Name = name ?? id.ToUpperInvariant();
        Locale = locale;
        this.nativeName = nativeName;
        this.ownAddress = ownAddress;
        IconId = string.Format(MARKET_ICON_FORMAT, DEV_AND_BETA_MARKETS.Contains(id) ? DEV_MARKET_DEFAULT_ICON_NAME : id);
    }

    public string Id { get; }

    public string Name { get; }

    /// <summary>The game's language while this market is selected.</summary>
    public Locale Locale { get; set; }

    /// <summary>The name of the market's flag in the folder "ui/flags".</summary>
    public string IconId { get; }

    /// <summary>The address of the market's server, without a slash at the end.</summary>
    public string ServerBaseUrl => ownAddress ?? ServerSettings.Current.MarketAddress(Id);

    public string Url => ServerBaseUrl;

    public string Hostname => new Uri(ServerBaseUrl).Host;

    public string DiscordUri => DISCORD_URL;

    public string SupportUri => string.Format(SUPPORT_URL, Id);

    public string AccountDeletionUri => DEV_MARKETS.Contains(Id) ? STAGING_ACCOUNT_DELETION_URL : ACCOUNT_DELETION_URL;

    public string WikiUri => string.Format(WIKI_URL, LinkLanguage);

    public string PrivacyPolicyUri => string.Format(PRIVACY_POLICY_URL, LinkLanguage);

    private string LinkLanguage => this == BETA_MARKET ? ZZ_WIKI_SUBDOMAIN : Id;

    /// <summary>Creates a market with any address, for tests.</summary>
    public static Market CreateDynamicTestMarket(string url) => new("test", name: "test", ownAddress: url);

    public void SetLanguage(Locale locale) => Locale = locale;

    /// <summary>
    /// Returns the market's name in its own language, as rich text. For developers' markets, returns a short code.
    /// </summary>
    public string GetLocalizeMarketName() => nativeName ?? Name;

    public override string ToString() => Id;
}
