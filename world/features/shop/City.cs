namespace Tessary.World.Features;

partial class City
{
    /// <summary>Paid for, but not delivered yet.</summary>
    public List<Receipt> Receipts { get; set; } = [];

    public int ReceiptsIssued { get; set; }
}
