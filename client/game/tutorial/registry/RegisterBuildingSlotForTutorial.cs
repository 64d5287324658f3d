/*
 * Keeps a slot's buy button registered under the id of the building that the slot shows. Each
 * configuration change runs the base class's Refresh, which replaces the old entry.
 */
using Tessary.Client.Game.City.BuildMenu;

namespace Tessary.Client.Game.Tutorial.Registry;

public sealed class RegisterBuildingSlotForTutorial : BaseRegisterForTutorial
{
    [Wired] private readonly BuildingSlot buildingSlot = null!;

    protected override TutorialRegistryCategory<Node> RegistryCategory => TutorialRegistry.BuildingSlotsBuyButtons;

    protected override Node NodeToRegister => buildingSlot.BuyButton;

    /// <summary>
    /// Null if any link of the chain is null. Refresh then removes the old entry and adds none.
    /// </summary>
    protected override string? Key => buildingSlot.Configuration?.CityEntityConfig?.Id;

    protected override void Subscribe() => buildingSlot.ConfigurationChanged += OnConfigurationChanged;

    protected override void Unsubscribe() => buildingSlot.ConfigurationChanged -= OnConfigurationChanged;

    private void OnConfigurationChanged(BuildingSlotConfiguration? old, BuildingSlotConfiguration shown) => Refresh();
}
