/*
 * Follows the selection in the city and describes the selected entity. Selecting, deselecting and
 * updating all lead to Describe, which stores the entity, fills the texts and calls Refresh.
 * ShouldShowHud reads the stored entity, so it has to be set before the refresh.
 */
using Tessary.Client.Game.Buildings.Entities;
using Tessary.Client.Game.City;
using Tessary.Client.Game.City.Modes;
using Tessary.Client.Game.City.Streets;
using Tessary.Client.Game.Resources;

namespace Tessary.Client.Game.Hud;

/// <summary>The name and level of the selected building.</summary>
public sealed class BuildingCenterHUDMediator : AbstractCityButtonsMediator
{
    [Wired] private readonly Text buildingName = null!, buildingLevel = null!, connectionHint = null!;
    [Wired] private readonly Node buildingLevelContainer = null!, connectionHintContainer = null!;

    [Inject] private readonly IConnectionStrategyConfigDataProvider connections = null!;

    private ICityEntity? currentEntity;

    public override int ZOrdering => 3500;

    /// <summary>
    /// Without a selection the left side is null, and null == true is false, so the element stays
    /// hidden.
    /// </summary>
    protected override bool ShouldShowHud() => currentEntity?.IsSelectable() == true
        && (CityMode == CityActionState.DEFAULT || CityMode == CityActionState.VISITING
            || CityMode == CityActionState.MOVE_ENTITY);

    /// <summary>
    /// Replaces the refresh of the base class with nothing. After Initialize has hidden the
    /// element, selections, mode changes and closing windows decide when it appears.
    /// </summary>
    protected override void OnGameStateChanged(GameStateId gameStateId)
    {
    }

    protected override void OnGameStateUnloaded(GameStateId unloadedGameStateId, GameStateId newGameStateId) => Hide();

    [Inject]
    private void Initialize(
        CityEntitySelectedSignal selected, CityEntityDeselectedSignal deselected, CityEntityUpdatedSignal updated)
    {
        Subscribe(selected, Describe);
        Subscribe(deselected, _ => Describe(null));
        Subscribe(updated, (entity, _) =>
        {
            // Updates of other entities are ignored, or they would take the place of the selected
            // one.
            if (entity == currentEntity)
                Describe(entity);
        });
        Hide();
    }

    private void Describe(ICityEntity? entity)
    {
        currentEntity = entity;
        if (entity?.CityEntityConfig is { } config)
        {
            buildingName.Text = config.Name;
            buildingLevel.Text = config.Level.ToString();
            // The level appears only for buildings that give no culture and are not chapter-based.
            // With 0 culture it is shown, with 50 it is hidden.
            buildingLevelContainer.SetActive(
                config.Provisions.GetResource(ResourceType.CULTURE).Value == 0 && !config.IsChapterBased);
            var strategy = connections.GetConnectionStrategyById(config.Requirements.ConnectionStrategyId);
            // An unknown strategy, or one without a tooltip, gives an empty text, which keeps the
            // hint hidden even if the building is disconnected.
            connectionHint.Text = strategy?.DisconnectedTooltip ?? "";
            connectionHintContainer.SetActive(!entity.IsConnected && connectionHint.Text != "");
        }

        // Runs for null too, which is how deselecting hides the element. An open window also keeps
        // it hidden.
        Refresh();
    }
}
