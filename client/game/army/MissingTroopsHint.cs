/*
 * Decides in OnStart whether the hint is visible and which text it carries. Nothing here listens
 * for later changes to the army or the barracks.
 */
using Tessary.Client.Game.Buildings.Configs;
using Tessary.Client.Game.Buildings.Entities;

namespace Tessary.Client.Game.Army;

/// <summary>Tells players without troops where to get troops.</summary>
public sealed class MissingTroopsHint : Component
{
    [Wired] private readonly Text text = null!;

    [Inject] private readonly IArmyModelGetters army = null!;
    [Inject] private readonly ICityEntitiesModelDataProvider city = null!;

    protected override void OnStart()
    {
        Node.SetActive(!army.HasAvailableUnits());
        // One barracks with something to collect is enough for the first text. Without any
        // barracks, Exists returns false and the second text is used.
        text.Text = city.GetEntitiesForType(CityEntityType.BARRACK).Exists(barracks => barracks.CanCollect())
            ? this._("Your new troops are waiting in the barracks.")
            : this._("To fight, train troops in the barracks.");
    }
}
