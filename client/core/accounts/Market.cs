using Tessary.Client.Core.Frame.Entry;

namespace Tessary.Client.Core.Accounts;

/// <summary>A regional master server with its own accounts, worlds and language.</summary>
public sealed class Market(string id, string name, Locale locale) : IServer
{
    public static readonly Market EN_MARKET = new("en", "EN", Locale.en_DK);

    public string Id => id;

    public string Name => name;

    public Locale Locale => locale;

    public string Url => ServerSettings.Current.MarketAddress(id);

    public static Market GetMarketOrFallback(string id) => EN_MARKET;
}
