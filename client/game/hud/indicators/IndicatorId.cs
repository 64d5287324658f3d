namespace Tessary.Client.Game.Hud.Indicators;

/// <summary>Identifies a number on a badge, such as the number of new messages, or a group of such numbers.</summary>
public sealed record IndicatorId(string Name)
{
    public static readonly IndicatorId
        GUILDS = new("guild"),
        MESSAGES = new("messages"),
        INVENTORY_ITEMS = new("inventory_items"),
        INVENTORY_SPELLS = new("inventory_spells"),
        INVENTORY_BUILDINGS = new("inventory_buildings"),
        INVENTORY_INSTANTS = new("inventory_instants"),
        ENTITY_CATEGORY = new("entity_category"),
        NOTIFICATIONS = new("notifications"),
        BUILDINGS = new("buildings"),
        TECHNOLOGIES = new("technologies"),
        TECHNOLOGY_SECTION = new("technology_section"),
        NEWS = new("news"),
        EMPTY = new("empty");

    /// <summary>Null for an empty text.</summary>
    public static IndicatorId? IndicatorIdForString(string? text) => string.IsNullOrEmpty(text) ? null : new(text);
}

public sealed record Indicator(IndicatorId Id, int Value, IndicatorId? Group);
