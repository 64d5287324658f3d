namespace Tessary.World.Features;

/// <summary>
/// Thrown if a request costs more diamonds than the player has agreed to. The client then asks the player again.
/// </summary>
internal sealed class PriceRisenException(int price) : RefusalException("Price changed", $"That costs {price} Diamonds now.")
{
    public override SoftGameExceptionVO Record
    {
        get
        {
            var record = As<PriceRisenVO>();
            record.price = price;
            return record;
        }
    }
}
