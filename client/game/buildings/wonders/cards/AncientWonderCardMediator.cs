/*
 * Hands one wonder to all the parts of its card and keeps them up to date. Setup looks up the
 * phase and passes it with the config to each AncientWonderCardSubMediator below this node.
 * Signals about this wonder lead back to Setup, while a change to another building only reaches
 * OtherCardUpdates. Hiding the card resets the parts, so the next Setup counts as their first.
 */
using Tessary.Client.Game.Buildings.Configs;
using Tessary.Client.Game.City;

namespace Tessary.Client.Game.Buildings.Wonders.Cards;

/// <summary>A wonder's card with two sides.</summary>
public sealed class AncientWonderCardMediator : SceneObjectWithSignalSubscriber
{
    [Inject] private readonly IAncientWondersDataProvider wonders = null!;

    private ICityEntityConfig? ancientWonderConfig;

    /// <summary>
    /// Searched once, on first use. Inactive nodes are included, because a part that is hidden now
    /// may have to show itself after a later Setup.
    /// </summary>
    private List<AncientWonderCardSubMediator> SubMediators =>
        field ??= Node.GetAllInChildren<AncientWonderCardSubMediator>(includeInactive: true);

    public void Setup(ICityEntityConfig config)
    {
        ancientWonderConfig = config;
        if (BuildDefines.IsNewUIAutomationActive)
            Node.Name = "AWCard_" + config.BaseEntityName;
        var phase = wonders.GetPhase(config.BaseEntityName);
        SubMediators.ForEach(part => part.Setup(phase, config));
    }

    protected override void OnDisable() => SubMediators.ForEach(part => part.Reset());

    [Inject]
    private void Initialize(PhaseUpdatedSignal phaseUpdated, CityEntityUpdatedSignal entityUpdated)
    {
        Subscribe(phaseUpdated, _ =>
        {
            // A wonder in the city supplies its current config; one that is not there keeps the
            // config from the last Setup.
            if (ancientWonderConfig is not null)
                Setup(wonders.GetExistingAncientWonder(ancientWonderConfig)?.CityEntityConfig ?? ancientWonderConfig);
        });
        Subscribe(entityUpdated, (entity, _) =>
        {
            if (ancientWonderConfig is null)
                return;
            // Compared by base name, so a config with another level still counts as this card's
            // wonder and replaces the old one.
            if (entity.CityEntityConfig.BaseEntityName == ancientWonderConfig.BaseEntityName)
                Setup(entity.CityEntityConfig);
            else
                SubMediators.ForEach(part => part.OtherCardUpdates());
        });
    }
}
