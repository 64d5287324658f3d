namespace Tessary.World.Features;

/// <summary>The player has agreed to less. The client asks again, for all that the request was going to take so far.</summary>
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
