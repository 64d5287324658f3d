/*
 * Keeps the help flag of a wonder's window in step with its research. The flag is set up when the
 * base class updates it and again whenever a phase update is signalled. The phase is looked up
 * anew on each use, so no old one is kept.
 */
using Tessary.Client.Game.City.Windows;
using Tessary.Client.Game.Research.Wonders.Flag;

namespace Tessary.Client.Game.Research.Wonders;

/// <summary>A wonder's window, with the flag that asks others for help.</summary>
public sealed class AncientWonderCityEntityWindowMediator : BaseCityEntityWindowMediator
{
    [Inject] private readonly IAncientWondersDataProvider wonders = null!;

    private IPhase? Phase => wonders.GetPhase(CurrentCityEntity.CityEntityConfig.BaseEntityName);

    protected override void UpdateFavouriteFlag()
    {
        base.UpdateFavouriteFlag();
        // This check also guarantees that Phase is not null below, since it demands a research
        // phase.
        if (ShouldShowFavouriteFlag())
            DialogStyle.FavouriteFlag?.Get<AncientWondersFavouriteFlagView>()?.SetupView(
                Phase!, CurrentCityEntity.CityEntityConfig, AncientWondersFavouriteFlagView.DisplayMode.AlwaysShow);
    }

    protected override bool ShouldShowFavouriteFlag() =>
        CurrentCityEntity is { IsConnected: true } entity && !entity.IsInConstructionOrUpgrading()
        && Phase is IResearchPhase { MissingKnowledgePoints: > 0 };

    [Inject]
    private void Initialize(PhaseUpdatedSignal phaseUpdated) => Subscribe(phaseUpdated, _ =>
    {
        // The signal can arrive while there is no dialog style to update.
        if (DialogStyle is not null)
            UpdateFavouriteFlag();
    });
}
