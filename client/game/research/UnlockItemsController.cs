/*
 * Turns the rewards of a paid technology into changes of the research, army and feature models.
 * The signal delivers the technology, each of its rewards is applied to the nested receiver, and
 * the receiver passes the call to the controller's private methods. Buildings, spells and portal
 * productions become research entries, while units and squad sizes go to the army model.
 */
using Tessary.Client.Game.Army;
using Tessary.Client.Game.Buildings.Configs;
using Tessary.Client.Game.Buildings.Requirements;
using Tessary.Client.Game.Inventory.Spells;
using Tessary.Client.Game.Research.Features;
using Tessary.Client.Game.Resources;
using Tessary.Client.Game.Rewards;

namespace Tessary.Client.Game.Research;

/// <summary>When the player has paid for a technology, makes the unlocked buildings, spells and units available.</summary>
public sealed class UnlockItemsController(
    TechTreeTechnologyUnlockedSignal technologyUnlocked, ICityEntityConfigResearchModelSetters research, IArmyModelSetters army,
    IUnitConfigDataProvider units, IFeaturesManipulator features, TechTreeUnlockBuildingSignal.Trigger unlockBuilding)
    : QuorController
{
    protected override void SubscribeToBus()
    {
        // One receiver serves all technologies, since it holds nothing but the controller.
        var receiver = new Receiver(this);
        Subscribe(technologyUnlocked, technology =>
        {
            foreach (var reward in technology.TechTreeTechnologyConfig.Rewards)
                reward.ApplyOn(receiver);
        });
    }

    private void UnlockBuildingLevel(ICityEntityConfig building)
    {
        // The building is recorded, and the feature set if it is an ancient wonder, before the
        // signal fires, so that its listeners find both models up to date.
        MarkResearched(building.Id);
        if (building.Category == CityEntityCategory.AncientWonders)
            features.SetFeature(FeatureId.ANCIENT_WONDERS);
        unlockBuilding.Fire(building);
    }

    private void MarkResearched(string id) => research.AddResearchEntry(id, true);

    private void UnlockUnit(IUnitConfig unit)
    {
        // A unit changes the army only as the successor of another one. Without a real previous
        // unit there is nothing to upgrade, and the call does nothing.
        if (units.GetPreviousUnitConfig(unit) is { } previous and not NullUnitConfig)
            army.UpgradeUnitConfig(previous, unit);
    }

    private void UpgradeSquads(int sizeIncrease) => army.IncreaseMaxSquadSizeBy(sizeIncrease);

    private sealed class Receiver(UnlockItemsController controller) : RewardReceiver
    {
        public override void UnlockBuildingLevel(ICityEntityConfig building) => controller.UnlockBuildingLevel(building);

        public override void UnlockSpell(ISpell? spell)
        {
            if (spell is not null)
                controller.MarkResearched(spell.Id);
        }

        public override void UnlockUnit(IUnitConfig unit) => controller.UnlockUnit(unit);

        public override void UpgradeClusterSizeBy(int sizeIncrease) => controller.UpgradeSquads(sizeIncrease);

        /// <summary>
        /// Portal productions share the research entries with buildings and spells, with the
        /// resource's name as the id.
        /// </summary>
        public override void UnlockPortalProduction(ResourceType resourceType) =>
            controller.MarkResearched(resourceType.ToString());
    }
}
