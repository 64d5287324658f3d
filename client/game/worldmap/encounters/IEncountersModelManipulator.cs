using Tessary.Client.Core.Api.Records;

namespace Tessary.Client.Game.WorldMap.Encounters;

public interface IEncountersModelManipulator
{
    void UpdateHealingCost(UnitPremiumCostVO cost);
}
