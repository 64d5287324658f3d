namespace Tessary.World.Features;

partial class City
{
    /// <summary>What the player has undone lately, by the <see cref="Deed.Subject"/>.</summary>
    public Dictionary<string, Undone> LatelyUndone { get; set; } = [];

    /// <summary>
    /// Remembers that the player has called off an order or sold a building. For a day, quests do not count the same deed again,
    /// because players could otherwise earn rewards by ordering and calling off something over and over.
    /// </summary>
    public void Undid(Deed deed) =>
        LatelyUndone[deed.Subject] = new Undone(AmountUndone(deed) + deed.Amount, Now + Undone.Day);

    /// <summary>Returns how much of the deed is new, and does not just repeat what the player has undone.</summary>
    public int CountNew(Deed deed)
    {
        var repeated = Math.Min(deed.Amount, AmountUndone(deed));
        if (repeated > 0)
            LatelyUndone[deed.Subject] = LatelyUndone[deed.Subject] with { Amount = AmountUndone(deed) - repeated };
        return deed.Amount - repeated;
    }

    private int AmountUndone(Deed deed) =>
        LatelyUndone.GetValueOrDefault(deed.Subject) is { } undone && undone.Until > Now ? undone.Amount : 0;
}

/// <param name="Until">When the player may earn something with the same deed again, in Unix seconds.</param>
internal sealed record Undone(int Amount, long Until)
{
    public const int Day = 86_400;
}
