using Tessary.Client.Game.Buildings.Configs;
using Tessary.Client.Game.Buildings.Effects;
using Tessary.Client.Game.Buildings.Entities;
using Tessary.Client.Game.Buildings.Evolving;
using Tessary.Client.Game.Buildings.Production;
using Tessary.Client.Game.Buildings.Wonders;
using Tessary.Client.Game.City.Map;
using Tessary.Client.Game.City.Modes;
using Tessary.Client.Game.Fellowships;
using Tessary.Client.Game.Inventory;
using Tessary.Client.Game.Inventory.Spells;
using Tessary.Client.Game.Research.Features;
using Tessary.Client.Game.Resources;
using Tessary.Client.Game.Resources.Provisions;
using Tessary.Client.Game.Social.Players;
using Tessary.Client.Game.WorldMap.Tournaments;

namespace Tessary.Client.Game.City.Behaviors;

public sealed class CanAccessRankingGuard(FeatureId featureId, IFeatureModelDataProvider features, IOwnGuildDataProvider guild)
    : IBehaviorGuard
{
    public bool IsApproving(ICityEntity? entity) => guild.IsInGuild && features.IsFeatureUnlocked(featureId);
}

public sealed class CanInvestInAncientWonderGuard(IAncientWondersDataProvider wonders) : IBehaviorGuard
{
    public bool IsApproving(ICityEntity? entity) => entity is not null
        && wonders.GetPhase(entity.CityEntityConfig.BaseEntityName) is IResearchPhase { MissingKnowledgePoints: > 0 };
}

public sealed class CanSellEntityGuard : IBehaviorGuard
{
    public bool IsApproving(ICityEntity? entity) => entity is { CityEntityConfig.IsResaleable: true };
}

/// <summary>There is a next level, and the building is connected.</summary>
public sealed class CityEntityMaxLevelNotReachedGuard(ICityEntityConfigsModelDataProvider configs) : IBehaviorGuard
{
    public bool IsApproving(ICityEntity? entity) =>
        entity is { IsConnected: true } && configs.GetCityEntityForNextLevel(entity.CityEntityConfig) is not null;
}

public sealed class ConnectedGuard : IBehaviorGuard
{
    public bool IsApproving(ICityEntity? entity) => entity is { IsConnected: true };
}

public sealed class EvolvingBuildingMaxStageNotReachedGuard(IEvolvingBuildingsDataProvider evolving) : IBehaviorGuard
{
    public bool IsApproving(ICityEntity? entity) =>
        entity is not null && !evolving.IsEvolvingBuildingAtMaxStage(entity.CityEntityConfig);
}

public sealed class GuildCanManageCandidates(IOwnGuildDataProvider guild) : IBehaviorGuard
{
    public bool IsApproving(ICityEntity? entity) => guild.HasPermission(GuildPermission.ACCEPT_APPLICATIONS);
}

/// <summary>One of the effects that come with the building is still working.</summary>
public sealed class HasActiveEffectGuard(IEffectConfigModelDataProvider configs, IEffectsModelDataProvider effects)
    : IBehaviorGuard
{
    public bool IsApproving(ICityEntity? entity) => entity is not null &&
        configs.GetEffectConfigsByConfigBaseName(entity.CityEntityConfig.BaseEntityName)?.Any(config =>
            effects.GetEffectByOwner(config.EffectName, entity.Id) is { IsPermanent: true } or { RemainingTime: >= 1 }) == true;
}

public sealed class HasActiveSpellsGuard(ISpellsModelDataProvider spells) : IBehaviorGuard
{
    public bool IsApproving(ICityEntity? entity) => entity is not null && spells.HasActiveSpells(entity);
}

/// <summary>An effect of that name works on this very building.</summary>
public sealed class HasEffectGuard(EffectActionName effectActionName, IEffectsModelDataProvider effects) : IBehaviorGuard
{
    public bool IsApproving(ICityEntity? entity) => entity is not null && effects.HasEffectOnEntity(effectActionName, entity.Id);
}

public sealed class HasQueuedCollectableProductionGuard : IBehaviorGuard
{
    public bool IsApproving(ICityEntity? entity) => entity is not null &&
        (entity.State == CityEntityState.PRODUCTION_FINISHED || entity.State == CityEntityState.PRODUCING_COLLECTABLE ||
            !entity.QueueCollectableResources.IsEmpty());
}

public sealed class HasReachedLevel(int levelToReach) : IBehaviorGuard
{
    public bool IsApproving(ICityEntity? entity) => entity?.CityEntityConfig.Level >= levelToReach;
}

public sealed class HasUnlockedFeatureGuard(FeatureId featureId, IFeatureModelDataProvider features) : IBehaviorGuard
{
    public bool IsApproving(ICityEntity? entity) => features.IsFeatureUnlocked(featureId);
}

public sealed class IsAutoProducingGuard : IBehaviorGuard
{
    public bool IsApproving(ICityEntity? entity) => entity?.CityEntityConfig.Production is { } production &&
        (production.HasPolicy(ProductionPolicy.AUTOMATIC) || production.HasPolicy(ProductionPolicy.SWITCHABLE));
}

/// <summary>The storage for what the building yields is full.</summary>
public sealed class IsCapReachedGuard(IResourceModel resources) : IBehaviorGuard
{
    public bool IsApproving(ICityEntity? entity) => entity?.GetRevenueResource() is { } revenue && resources.IsCapReached(revenue.Type);
}

public sealed class IsEvolvingBuildingGuard(IEvolvingBuildingsDataProvider evolving) : IBehaviorGuard
{
    public bool IsApproving(ICityEntity? entity) => evolving.IsEvolvingBuilding(entity?.CityEntityConfig);
}

public sealed class IsExpiredGuard(IEffectsModelDataProvider effects) : IBehaviorGuard
{
    public bool IsApproving(ICityEntity? entity) => entity is not null && effects.IsCityEntityExpired(entity);
}

public sealed class IsGivingProvisionResourceGuard(IProvisionResourcesDataProvider provisions) : IBehaviorGuard
{
    public bool IsApproving(ICityEntity? entity) =>
        entity is not null && entity.CityEntityConfig.Provisions.Resources.Ids.Exists(provisions.IsProvisionResource);
}

public sealed class IsInFellowshipGuard(IOwnGuildDataProvider guild) : IBehaviorGuard
{
    public bool IsApproving(ICityEntity? entity) => guild.IsInGuild;
}

public sealed class IsProducingRandomProductGuard : IBehaviorGuard
{
    public bool IsApproving(ICityEntity? entity) =>
        entity?.CityEntityConfig.Production.ReferenceProduct?.RevenueResource?.Type == ResourceType.RANDOM;
}

/// <summary>The building yields that resource, and an effect of the player changes what collecting it brings.</summary>
public sealed class IsProducingResourceWhileEffectActive(
    EffectActionName effectActionName, ResourceType resourceType, IEffectsModelDataProvider effects) : IBehaviorGuard
{
    public bool IsApproving(ICityEntity? entity) =>
        effects.HasEffect(effectActionName) && entity?.CollectibleResources().Exists(resource => resource.Type == resourceType) == true;
}

public sealed class IsProductionGuard : IBehaviorGuard
{
    public bool IsApproving(ICityEntity? entity) =>
        entity?.CityEntityConfig.Production.HasPolicy(ProductionPolicy.NONE) == false;
}

public sealed class ProvidesPrestigeGuard(IEffectConfigModelDataProvider configs) : IBehaviorGuard
{
    public bool IsApproving(ICityEntity? entity) => entity?.CityEntityConfig.BaseEntityName is { } name &&
        configs.GetEffectConfigByConfigBaseName(name, EffectActionName.AVAILABLE_PRESTIGE_BONUS) is not null;
}

public sealed class QueueProductionRunningGuard(IProductionQueueDataProvider queues) : IBehaviorGuard
{
    public bool IsApproving(ICityEntity? entity) =>
        entity is not null && queues.GetProductionQueue(entity) is { IsProducing: true };
}

/// <summary>The ancient wonder takes knowledge points now.</summary>
public sealed class ResearchableGuard(IAncientWondersDataProvider wonders) : IBehaviorGuard
{
    public bool IsApproving(ICityEntity? entity) =>
        entity is not null && wonders.GetPhase(entity.CityEntityConfig.BaseEntityName) is IResearchPhase;
}

public sealed class ShouldTraderAnimateGuard : IBehaviorGuard
{
    public bool IsApproving(ICityEntity? entity) =>
        entity is not null && (entity.CurrentProduct is null || entity.GetProgressStatus() < 1);
}

public sealed class TechnologySectionUnlockedGuard(int sectionNumber, IOwnPlayerModelDataProvider player) : IBehaviorGuard
{
    public bool IsApproving(ICityEntity? entity) => player.TechnologySectionIndex >= sectionNumber;
}

public sealed class TournamentIsActive(IFeatureModelDataProvider features, ITournamentDataProvider tournament) : IBehaviorGuard
{
    public bool IsApproving(ICityEntity? entity) =>
        features.IsFeatureUnlocked(FeatureId.TOURNAMENTS_TECH) && tournament.IsRunning();
}

/// <summary>The player has tournaments, but none is running.</summary>
public sealed class TournamentIsInactive(IFeatureModelDataProvider features, ITournamentDataProvider tournament)
    : IBehaviorGuard
{
    public bool IsApproving(ICityEntity? entity) =>
        features.IsFeatureUnlocked(FeatureId.TOURNAMENTS_TECH) && !tournament.IsRunning();
}

/// <summary>The city can only have so many of that building.</summary>
public sealed class HasBuildingCapGuard(ICityModelDataProvider city) : IBehaviorGuard
{
    public bool IsApproving(ICityEntity? entity) => entity is not null && city.HasBuildingCap(entity.CityEntityConfig);
}

/// <summary>The selected spell works on the building. One that takes pet food takes no other spell but the teleport.</summary>
public sealed class CanCastSpellGuard(
    ICityActionStateDataProvider actionState, IInventoryModel inventory, Container container) : IBehaviorGuard
{
    private readonly IRuleCondition teleportSpellCondition = new RuleCondition(container)
        .ExceptStates(CityEntityState.UPGRADING, CityEntityState.CONSTRUCTION)
        .ExceptTypes(CityEntityType.ANCIENT_WONDER, CityEntityType.EXPIRING, CityEntityType.STREET)
        .WithGuard<CanSellEntityGuard>().WithGuard<HasBuildingCapGuard>(false);

    public bool IsApproving(ICityEntity? entity)
    {
        if (entity is null || actionState.SelectedSpell is not { Amount: > 0 } item || entity.IsInteractionDisabled
            || IsNHSpellAppliedOnBuildingWithoutCulture(entity, item))
            return false;
        var isTeleport = item.Spell.SpellResourceType == ResourceType.TELEPORT_SPELL;
        if (!isTeleport && inventory.GetSpellItem(ResourceType.PET_FOOD) is { } petFood && petFood.Id != item.Id
            && petFood.CanBeCastOnBuilding(entity))
            return false;
        return item.CanBeCastOnBuilding(entity)
            || (isTeleport && teleportSpellCondition.IsValid(entity.State, CityActionState.SPELL, entity));
    }

    private static bool IsNHSpellAppliedOnBuildingWithoutCulture(ICityEntity entity, ISpellItem item) =>
        item.Spell.SpellResourceType == ResourceType.SPELL_NEIGHBOURLY_HELP_PRODUCTION_BOOST
        && entity.CityEntityConfig.Provisions.GetResource(ResourceType.CULTURE).Value == 0;
}
