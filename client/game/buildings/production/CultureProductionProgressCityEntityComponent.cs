/*
 * Adds two things to the general progress display: a building that makes only mana gets the mana
 * info of CultureProductionView in place of the decay tooltip, and UpdateProgress compares each
 * state with the last one to close the window.
 */
using Tessary.Client.Game.Buildings.Configs;
using Tessary.Client.Game.Buildings.Sets;
using Tessary.Client.Game.Resources;

namespace Tessary.Client.Game.Buildings.Production;

/// <summary>Shows the production of a culture building. The window closes when the production finishes.</summary>
public sealed class CultureProductionProgressCityEntityComponent : ProductionProgressCityEntityComponent
{
    [Wired] private readonly CultureProductionView cultureProductionView = null!;
    [Inject] private readonly ISetBuildingsDataProvider sets = null!;

    /// <summary>
    /// Starts as false, so a window opened on a finished production stays open.
    /// </summary>
    private bool wasRunning;

    private bool MakesOnlyMana => CityEntity.IsAutoProducer()
        && CityEntity.GetRevenueResource()?.Type == ResourceType.MANA
        && !sets.IsSetBuilding(CityEntity.CityEntityConfig)
        && CityEntity.CityEntityConfig.Production is { Products.Count: 1 } production
        && !production.HasPolicy(ProductionPolicy.SWITCHABLE);

    protected override void Init()
    {
        // Hidden before the base setup, so that it cannot undo what that setup may show.
        cultureProductionView.ShowManaInfo(false);
        base.Init();
    }

    protected override void UpdateDecayInfo()
    {
        cultureProductionView.ShowManaInfo(MakesOnlyMana);
        if (MakesOnlyMana)
            DecayTooltip.Node.SetActive(false);
        else
            base.UpdateDecayInfo();
    }

    protected override void UpdateProgress()
    {
        base.UpdateProgress();
        var isRunning = CityEntity.GetProgressStatus() < 1;
        // Closes only on the step from below 1 to 1 or more.
        if (wasRunning && !isRunning)
            ParentMediator.Close();
        wasRunning = isRunning;
    }
}
