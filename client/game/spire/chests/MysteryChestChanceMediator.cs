/*
 * Shows an encounter's mystery chest chance and swaps the hint for a warning once the player holds
 * the maximum number of chests. Setup stores the encounter and draws at once. After that, the
 * chests-changed signal draws again.
 */
using Tessary.Client.Game.WorldMap.Encounters;

namespace Tessary.Client.Game.Spire.Chests;

/// <summary>Shows how likely the player gets a mystery chest for winning an encounter.</summary>
public sealed class MysteryChestChanceMediator : SceneObjectWithSignalSubscriber
{
    [Wired] private readonly MysteryChestChanceView view = null!;

    [Inject] private readonly ISpireDataProvider spire = null!;

    private ISpireEncounter? encounter;

    public void Setup(ISpireEncounter spireEncounter)
    {
        encounter = spireEncounter;
        UpdateChance();
    }

    [Inject]
    private void Initialize(SpireMysteryChestsChangedSignal chestsChanged) => Subscribe(chestsChanged, UpdateChance);

    private void UpdateChance()
    {
        // The signal can arrive before Setup has supplied an encounter.
        if (encounter is null)
            return;
        // Holding exactly the maximum already counts as full.
        var isFull = spire.GetAllMysteryChests().Count >= SpireConstants.MAXIMUM_MYSTERY_CHESTS;
        view.SetWarningSignActive(isFull);
        view.SetInfoText(isFull
            ? this._("SPIRE|Collect a Mystery Chest from the Spire before you can get more.")
            : this._("SPIRE|There is a %d% chance for a Mystery Chest as bonus reward.", encounter.MysteryChestDropChance));
        // The chance stays visible even when the warning is shown.
        view.SetSpawnChance(encounter.MysteryChestDropChance);
    }
}
