/*
 * Gives each builder slot its icon by comparing the slot's place with the number of helped
 * builders and the number of builders owned.
 */
using Tessary.Client.Game.Buildings.Effects;
using Tessary.Client.Game.Buildings.Population;

namespace Tessary.Client.Game.Buildings.Infos;

/// <summary>Marks the builders whom neighbours help, the locked builder slots, and the slot that the next level opens.</summary>
public sealed class WorkerHutNHBoostRowView : AbstractBuildingInfoView
{
    [Wired] private readonly WorkerBoostView[] workerBoostViews = [];
    [Wired] private readonly Node productionText = null!, upgradeText = null!;
    [Inject] private readonly IEffectsModelDataProvider effects = null!;
    [Inject] private readonly IWorkersDataProvider workers = null!;

    public override void SetBuildingInfo(IBuildingInfoRow row, int rowIndex)
    {
        var helped = effects.GetEffectLevel(EffectActionName.LIMITED_HELP);
        var builders = workers.GetMaxWorkers();
        foreach (var (place, view) in workerBoostViews.Index())
        {
            // Places count from zero, so the place equal to the builder count is the next slot to
            // open; it is tested first because it would also pass as locked. With 3 builders, 1
            // helped and 5 views on the upgrade tab, the icons are hourglass, unchanged,
            // unchanged, upgrade, locked.
            if (row.IsShowingUpgradeInfo() && place == builders)
                view.SetUpgrade();
            else if (place < helped)
                view.SetHourglass();
            else if (place >= builders)
                view.SetLocked();
        }

        productionText.SetActive(!row.IsShowingUpgradeInfo());
        upgradeText.SetActive(row.IsShowingUpgradeInfo());
    }
}
