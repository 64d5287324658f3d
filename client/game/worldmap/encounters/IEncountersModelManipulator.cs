using Tessary.Client.Core.Api.Records;

namespace Tessary.Client.Game.WorldMap.Encounters;

[Unbuilt]
public interface IEncountersModelManipulator
{
    void UpdateHealingCost(UnitPremiumCostVO cost);
}
