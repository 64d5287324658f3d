namespace Tessary.World.Features;

internal static class QuestChestsService
{
    public static void PayIn(Turn turn, RequestChestsServicePayIn request) =>
        Pay(turn, request.chestId, request.amountToPayIn, 0);

    public static void PayInWithPremium(Turn turn, RequestChestsServicePayInWithPremium request) =>
        Pay(turn, request.chestId, request.amountToPayIn, request.premiumCosts);

    private static void Pay(Turn turn, string chest, int amount, int diamonds)
    {
        if (Adventures.HasChest(chest))
            Adventures.Pay(turn, chest, amount, diamonds);
        else
            QuestChests.Pay(turn.City, chest, amount, diamonds);
    }
}
