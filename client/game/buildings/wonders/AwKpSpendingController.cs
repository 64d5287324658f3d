/*
 * Applies a knowledge point item to a wonder at once and then asks the server to do the same. The
 * target is a helped player's wonder if the entity is a FakeCityEntity, otherwise the player's
 * own. Points are added to the local phase first; a refusal by the server leads to a new request
 * for the owner's phases.
 */
using Tessary.Api.Records;
using Tessary.Api.Services;
using Tessary.Client.Game.Buildings.Entities;
using Tessary.Client.Game.Inventory.Items;
using Tessary.Client.Game.Social.Players;

namespace Tessary.Client.Game.Buildings.Wonders;

/// <summary>Uses items that contain knowledge points for the research of ancient wonders.</summary>
public sealed class AwKpSpendingController(
    IOwnPlayerModelDataProvider ownPlayer, IAncientWondersModelFaker faker, IAncientWondersDataProvider wonders,
    IAWHelpModelDataProvider help, RequestAncientWonderPhasesCommand requestPhases) : QuorController
{
    public void UseAwKpItem(ICityEntity cityEntity, IKnowledgePointItem item)
    {
        var helped = cityEntity is FakeCityEntity ? help.GetCurrentPlayer() : null;
        // Without a research phase nothing is faked and no request is sent, so the item isn't
        // used.
        if (GetResearchPhase(cityEntity) is not { } phase)
            return;
        var amount = item.KnowledgePoints;
        if (helped is { IsInitialized: true })
        {
            // With a 10-point item and a limit of 4, only 4 points are added and the limit drops
            // by 4. A null limit leaves the amount at 10.
            amount = Math.Min(amount, helped.SpendingLimit ?? amount);
            helped.FakeReduceSpendingLimit(amount);
        }

        faker.FakeAddKpToResearchPhase(phase, amount, cityEntity.CityEntityConfig.BaseEntityName);
        // The player's own ids are fallbacks for when there is no helped player.
        var target = new BuildingTargetVO
        {
            entityId = helped?.GetCityEntityId(cityEntity.CityEntityConfig) ?? cityEntity.Id,
            ownerId = helped?.Player?.Id ?? ownPlayer.Id,
        };
        SendForVerdict([new RequestInventoryServiceUseItemOn(item.Id, target)], isGranted =>
        {
            // The faked points are already in the local phase, so a refusal has to fetch the
            // phases of the same owner again.
            if (!isGranted)
                requestPhases.Execute(target.ownerId);
        });
    }

    private IResearchPhase? GetResearchPhase(ICityEntity cityEntity) => cityEntity is FakeCityEntity
        ? help.GetPhase(cityEntity.CityEntityConfig) as IResearchPhase
        : wonders.GetResearchPhase(cityEntity.CityEntityConfig.BaseEntityName);
}
