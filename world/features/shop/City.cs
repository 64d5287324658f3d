namespace Tessary.World.Features;

partial class City
{
    /// <summary>Purchases that are paid for, but not delivered yet.</summary>
    public List<Receipt> Receipts { get; set; } = [];

    public int ReceiptsIssued { get; set; }

    /// <summary>What is on offer, as far as the player was told.</summary>
    public List<Sale> Sales { get; set; } = [];

    /// <summary>How often each bargain was bought since the bazaar came.</summary>
    public Dictionary<int, int> Bargains { get; set; } = [];
}
