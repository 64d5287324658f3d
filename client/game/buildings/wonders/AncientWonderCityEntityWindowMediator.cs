/*
 * Adds the favourite flag and the help screen of ancient wonders to the common building window.
 * The flag is refreshed through UpdateFavouriteFlag, both by the base class's own use of it and
 * whenever PhaseUpdatedSignal fires.
 */
using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Game.Buildings.Configs;
using Tessary.Client.Game.Buildings.Windows;
using Tessary.Client.Game.Buildings.Wonders.Cards;
using Tessary.Client.Game.Hud.Help;

namespace Tessary.Client.Game.Buildings.Wonders;

/// <summary>The window of an ancient wonder. It has a flag with which the player marks the wonder as a favourite.</summary>
public sealed class AncientWonderCityEntityWindowMediator : BaseCityEntityWindowMediator
{
    [Inject] private readonly IAncientWondersDataProvider wonders = null!;
    [Inject] private readonly ICityEntityConfigsModelDataProvider configs = null!;

    private CanInvestInAncientWonderGuard canInvest = null!;

    /// <summary>
    /// Looked up anew on each read, so a refresh after a signal sees the phase that the model holds
    /// by then.
    /// </summary>
    private IPhase? Phase => wonders.GetPhase(CurrentCityEntity.CityEntityConfig.BaseEntityName);

    public override void Init(OpenedDialogData dialogData)
    {
        // Set before base.Init so that the key is already in place when the common set-up runs.
        DialogComponent.HelpScreenKey = HelpScreenDataType.ANCIENT_WONDERS;
        base.Init(dialogData);
    }

    protected override void UpdateFavouriteFlag()
    {
        base.UpdateFavouriteFlag();
        if (ShouldShowFavouriteFlag())
            DialogStyle.FavouriteFlag?.Get<AncientWondersFavouriteFlagView>()?.SetupView(
                Phase!, CurrentCityEntity.CityEntityConfig, AncientWondersFavouriteFlagView.DisplayMode.AlwaysShow);
    }

    protected override bool ShouldShowFavouriteFlag() =>
        CurrentCityEntity is { IsConnected: true } entity && !entity.IsInConstructionOrUpgrading()
        && !configs.IsMaxLevel(entity.CityEntityConfig) && canInvest.IsApproving(entity);

    [Inject]
    private void Initialize(Container container, PhaseUpdatedSignal phaseUpdated)
    {
        canInvest = container.Create<CanInvestInAncientWonderGuard>();
        Subscribe(phaseUpdated, _ =>
        {
            // The subscription is made on injection, so a signal can arrive before the window has
            // its style. The wonder's name in the signal is ignored: a change to any wonder
            // refreshes the flag.
            if (DialogStyle is not null)
                UpdateFavouriteFlag();
        });
    }
}
