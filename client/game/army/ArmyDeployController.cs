using Tessary.Api.Services;
using Tessary.Client.Core.Communication;
using Tessary.Client.Game.WorldMap;
using Tessary.Client.Game.WorldMap.Encounters;

namespace Tessary.Client.Game.Army;

/// <summary>Updates the player's squads from server messages, and buys units that the player lacks for a battle.</summary>
public sealed class ArmyDeployController(
    IArmyModelSetters army, IUnitConfigDataProvider units, IEncountersModelManipulator encounters) : QuorController
{
    private readonly UnitSquadVOConverter converter = new(units);

    // In requests about provinces, `r` is the column and `q` is the row. In the client, it is the other way round.
    public void BuyMissingUnits(IUnitConfig unit, OffsetCoordinate cell, IRequestCallback callback) =>
        MessageBus.SendBackendMessage(
            new BaseRequestCallback(callback), new RequestArmyServiceBuyMissingUnitsForPremium(unit.Id, r: cell.Q, q: cell.R));

    public void BuyMissingUnitsSpire(IUnitConfig unit, int pointId, IRequestCallback callback) =>
        MessageBus.SendBackendMessage(new BaseRequestCallback(callback), new RequestSpireServiceBuyUnits(pointId, unit.Id));

    protected override void SubscribeToBus()
    {
        Subscribe<ResponseArmyServiceAddUnit>(OnUnitAdded);
        Subscribe<ResponseArmyServiceBuyMissingUnitsForPremium>(reply => encounters.UpdateHealingCost(reply.ResponseData));
        Subscribe<ResponseSpireServiceBuyUnits>(reply => encounters.UpdateHealingCost(reply.ResponseData));
    }

    private void OnUnitAdded(ResponseArmyServiceAddUnit response)
    {
        var change = converter.GetSquadFromVo(response.ResponseData);
        if (change.UnitsNum > 0)
            army.AddUnitsSquad(change);
        else
            army.SubtractDefeatedUnits(change);
    }
}
