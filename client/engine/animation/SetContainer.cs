namespace Tessary.Client.Engine.Animation;

/// <summary>A named list, as a template writes it: <c>&lt;Item name="stars" entries="left right" /&gt;</c>.</summary>
public sealed class SetContainer<TEntry>
{
    public string Name { get; set; } = "";

    public List<TEntry> Entries { get; set; } = [];
}
