using System.Security.Cryptography;
using System.Text;

namespace Tessary.World.Features;

/// <summary>
/// Takes payments in play money. Each payment creates a receipt, which the client later exchanges for the purchase.
/// </summary>
internal static class PlayMoney
{
    private const int MostReceipts = 20;

    /// <param name="bonus">The percentage of extra diamonds that the shop shows.</param>
    public static string PayloadFor(Turn turn, Pack pack, int bonus) => $"{pack.Id}:{turn.PlayerId}:{bonus}";

    /// <summary>
    /// Signs an offer with the id of the player's session. So only the player who was shown the offer can buy it.
    /// </summary>
    public static string Sign(Turn turn, string payload) =>
        Convert.ToHexString(HMACSHA256.HashData(Encoding.UTF8.GetBytes(turn.Sid), Encoding.UTF8.GetBytes(payload)));

    public static Receipt Pay(Turn turn, string? payload, string? signature)
    {
        // The player gets the bonus that the shop has shown, even if it has ended since.
        var bonus = payload?.EndsWith($":{Pack.Bonus}") == true ? Pack.Bonus : 0;
        if (Pack.Find(payload?.Split(':')[0]) is not { } pack || payload != PayloadFor(turn, pack, bonus)
            || signature != Sign(turn, payload))
            throw new RefusalException("Not for sale", "This offer has ended. Open the shop again to see what there is.");
        var city = turn.City;
        if (pack == Pack.Season && (Sales.SecondsLeft(city, SeasonPass.Offer) <= 0
            || city.Receipts.Exists(receipt => receipt.Pack == pack.Id)))
            throw new RefusalException("Not for sale", "This offer has ended. Open the shop again to see what there is.");
        if (city.Receipts.Count == MostReceipts)
            throw new RefusalException("Too many purchases", "Wait until your earlier purchases have arrived.");
        var receipt = new Receipt(++city.ReceiptsIssued, pack.Id, bonus);
        city.Receipts.Add(receipt);
        return receipt;
    }

    public static Receipt Consume(Turn turn, int id)
    {
        if (turn.City.Receipts.Find(receipt => receipt.Id == id) is not { } paid)
            throw new RefusalException("Nothing to deliver", "This purchase has already arrived.");
        turn.City.Receipts.Remove(paid);
        if (Pack.Find(paid.Pack) is { } pack)
            turn.Give([Reward.Of(Resources.Premium, pack.Diamonds + pack.Diamonds * paid.Bonus / 100), .. pack.Rewards]);
        return paid;
    }
}
