namespace Tessary.World.Features;

partial class City
{
    /// <summary>Purchases that are paid for, but not delivered yet.</summary>
    public List<Receipt> Receipts { get; set; } = [];

    public int ReceiptsIssued { get; set; }

    /// <summary>
    /// The sales that are running now. They are saved, so that the game notices changes and can tell the player.
    /// </summary>
    public List<Sale> Sales { get; set; } = [];

    /// <summary>How often the player has bought each <see cref="Bargain"/> of the current bazaar, by the bargain's id.</summary>
    public Dictionary<int, int> Bargains { get; set; } = [];
}
