namespace Tessary.World.Features;

internal static class PlayMoneyService
{
    public static List<PlayMoneyPriceVO> GetPrices(Turn turn, RequestPlayMoneyServiceGetPrices _) =>
        [.. Pack.All.Select(pack => new PlayMoneyPriceVO { productId = pack.Id, cents = pack.Cents })];

    public static PlayMoneyReceiptVO Pay(Turn turn, RequestPlayMoneyServicePay request) =>
        Describe(PlayMoney.Pay(turn, request.payload, request.signature));

    public static List<PlayMoneyReceiptVO> GetReceipts(Turn turn, RequestPlayMoneyServiceGetReceipts _) =>
        [.. turn.City.Receipts.Select(Describe)];

    public static PlayMoneyReceiptVO Consume(Turn turn, RequestPlayMoneyServiceConsume request) =>
        Describe(PlayMoney.Consume(turn, request.receiptId));

    private static PlayMoneyReceiptVO Describe(Receipt receipt) => new() { id = receipt.Id, productId = receipt.Pack };
}
