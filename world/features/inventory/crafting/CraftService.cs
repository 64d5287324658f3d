namespace Tessary.World.Features;

internal static class CraftService
{
    public static CraftVO GetCraftingData(Turn turn, RequestCraftServiceGetCraftingData _) => CraftingFeature.Describe(turn);

    public static void StartCrafting(Turn turn, RequestCraftServiceStartCrafting request) =>
        Crafting.Start(turn.City, request.recipeId, withDiamonds: false);

    public static void StartPremiumCrafting(Turn turn, RequestCraftServiceStartPremiumCrafting request) =>
        Crafting.Start(turn.City, request.recipeId, withDiamonds: true);

    public static void CancelCrafting(Turn turn, RequestCraftServiceCancelCrafting _) => Crafting.Cancel(turn.City);

    public static void InstantFinish(Turn turn, RequestCraftServiceInstantFinish _) => Crafting.Hurry(turn.City);

    public static List<RewardVO> CollectCraftedItems(Turn turn, RequestCraftServiceCollectCraftedItems _)
    {
        var recipe = Crafting.Collect(turn.City);
        turn.Did(new Crafted(recipe.Id));
        return turn.GiveWhatFits(recipe.Reward, Reward.Of(Crafting.Payback, recipe.Payback + Crafting.PaybackBonus(turn.City)));
    }

    public static List<RewardVO> CollectChestRewards(Turn turn, RequestCraftServiceCollectChestRewards _)
    {
        Treasury.Pay(turn.City, Crafting.Payback, Crafting.ChestCost);
        return turn.Give([Reward.Chest(CraftingFeature.Chest), .. WonderEffects.Gifts(turn.City)]);
    }

    /// <summary>Offers new recipes. This costs a ticket or, if the player has none, diamonds.</summary>
    public static CraftVO InstantRefreshSlots(Turn turn, RequestCraftServiceInstantRefreshSlots _)
    {
        if (turn.City.Stock[Crafting.RefreshTicket] > 0)
            turn.City.Stock.Add(Crafting.RefreshTicket, -1);
        else
            Treasury.Pay(turn.City, Resources.Premium, Crafting.RefreshPrice);
        Crafting.Renew(turn.City, turn.Chance);
        return CraftingFeature.Describe(turn);
    }
}
