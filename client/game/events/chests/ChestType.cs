namespace Tessary.Client.Game.Events.Chests;

/// <summary>The purpose of a chest.</summary>
public sealed class ChestType
{
    /// <summary>A grand prize, which the player wins by filling the event's progress bar.</summary>
    public static readonly ChestType GRAND_PRICE = new("event_grand_prize");

    /// <summary>A chest with rewards. In most events, the player pays for it with the event's currency.</summary>
    public static readonly ChestType EVENT_CHEST = new("event_chest");

    /// <summary>An offer that sells the event's currency for diamonds.</summary>
    public static readonly ChestType CURRENCY_OPTION = new("event_currency_option");

    public static readonly ChestType CURRENCY_CONVERSION = new("event_currency_conversion"), TILE_TOOLS = new("tool_shop_option");

    /// <summary>An offer that sells a pass, such as the season pass.</summary>
    public static readonly ChestType FEATURE_TOKEN = new("feature_token");

    public static readonly ChestType MERGE_EVENT = new("merge_event"), UNKNOWN = new("");

    private static readonly Dictionary<string, ChestType> Known = new[]
    {
        GRAND_PRICE, EVENT_CHEST, CURRENCY_OPTION, CURRENCY_CONVERSION, TILE_TOOLS, FEATURE_TOKEN, MERGE_EVENT,
    }.ToDictionary(type => type.name);

    private readonly string name;

    private ChestType(string name) => this.name = name;

    public static ChestType GetChestType(string? name) => Known.GetValueOrDefault(name ?? "", UNKNOWN);

    public override string ToString() => name;
}
