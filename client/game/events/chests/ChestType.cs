namespace Tessary.Client.Game.Events.Chests;

/// <summary>What a chest is for. There is one object per kind.</summary>
public sealed class ChestType
{
    public static readonly ChestType
        /// <summary>Won by filling the event's bar.</summary>
        GRAND_PRICE = new("event_grand_prize"),
        /// <summary>Opened for the event's currency.</summary>
        EVENT_CHEST = new("event_chest"),
        /// <summary>Sells the event's currency for diamonds.</summary>
        CURRENCY_OPTION = new("event_currency_option"),
        CURRENCY_CONVERSION = new("event_currency_conversion"),
        TILE_TOOLS = new("tool_shop_option"),
        /// <summary>Sells the entry to a paid track.</summary>
        FEATURE_TOKEN = new("feature_token"),
        MERGE_EVENT = new("merge_event"),
        UNKNOWN = new("");

    private static readonly Dictionary<string, ChestType> Known = new[]
    {
        GRAND_PRICE, EVENT_CHEST, CURRENCY_OPTION, CURRENCY_CONVERSION, TILE_TOOLS, FEATURE_TOKEN, MERGE_EVENT,
    }.ToDictionary(type => type.name);

    private readonly string name;

    private ChestType(string name) => this.name = name;

    public static ChestType GetChestType(string? name) => Known.GetValueOrDefault(name ?? "", UNKNOWN);

    public override string ToString() => name;
}
