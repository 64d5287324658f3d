namespace Tessary.World.Features;

internal static class ArmyService
{
    public static UnitPremiumCostVO BuyMissingUnitsForPremium(Turn turn, RequestArmyServiceBuyMissingUnitsForPremium request) =>
        Recruits.Buy(turn.City, request.unitId);

    public static void ReviveUnits(Turn turn, RequestArmyServiceReviveUnits request)
    {
        var city = turn.City;
        if (city.LastBattle is not { } battle || battle.Id != request.battleId
            || !battle.Fallen.Remove(request.unitId, out var fallen))
            throw new RefusalException("Nobody to heal", "Your healers can only help those who fell in your last battle.");
        Treasury.Pay(city, Resources.Premium, fallen.Price);
        city.Stock.Add(fallen.Unit, fallen.Amount);
        SpireFightRules.Rejoin(city, battle.Id, request.unitId, fallen.Amount);
    }
}
