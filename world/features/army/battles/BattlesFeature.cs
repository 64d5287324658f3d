namespace Tessary.World.Features;

internal sealed class BattlesFeature : Feature
{
    /// <summary>Tells the client when the price of filling up a squad has changed.</summary>
    public override IEnumerable<ServerResponse> Lists(Turn turn) =>
        from price in Recruits.Prices(turn.City)
        join before in Recruits.Prices(turn.Before.City) on price.unitId equals before.unitId
        where price.cost != before.cost
        select new ResponseArmyServiceBuyMissingUnitsForPremium { ResponseData = price };

    /// <summary>Items revive a share of a squad that fought in the last battle.</summary>
    public override bool UseOn(Turn turn, InstantItem item, TargetVO target)
    {
        if (target is not BattleUnitTargetVO { battleId: var battleId, unitId: var squad } || item.Healing == 0
            || turn.City.LastBattle is not { } battle || battle.Id != battleId
            || !battle.Fallen.TryGetValue(squad, out var fallen))
            return false;
        var left = Math.Max(0, fallen.Amount - (int)Math.Ceiling(item.Healing * fallen.SquadSize));
        var price = fallen.Price * left / fallen.Amount;
        turn.City.Stock.Add(fallen.Unit, fallen.Amount - left);
        SpireFightRules.Rejoin(turn.City, battle.Id, squad, fallen.Amount - left);
        if (left == 0)
            battle.Fallen.Remove(squad);
        else
            battle.Fallen[squad] = fallen with { Amount = left, Price = price };
        turn.Responses.Add(new ResponseArmyServiceRevivedUnit
        {
            ResponseData = new RevivedUnitVO { unitId = squad, aliveUnits = fallen.SquadSize - left, premiumCost = price },
        });
        return true;
    }
}
