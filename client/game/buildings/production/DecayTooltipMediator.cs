/*
 * Decides for a given entity whether the decay icon is visible, and fills its tooltip only if it
 * is. The owner has to call UpdateTooltip again when the entity's product changes, because nothing
 * here listens for that.
 */
using Tessary.Client.Game.Buildings.Entities;
using Tessary.Client.Game.Buildings.Sets;
using Tessary.Client.Game.Hud.Tooltips;
using Tessary.Client.Game.Resources;

namespace Tessary.Client.Game.Buildings.Production;

/// <summary>An icon for buildings whose product decays. A tooltip says how much decays every night.</summary>
public sealed class DecayTooltipMediator : Component
{
    [Wired] private readonly TextTooltip tooltip = null!;
    [Inject] private readonly IResourceDecayDataProvider decay = null!;
    [Inject] private readonly IResourceModelDataProvider resources = null!;
    [Inject] private readonly ISetBuildingsDataProvider sets = null!;

    public void UpdateTooltip(ICityEntity entity)
    {
        var type = entity.GetRevenueResource()?.Type;
        // A building without a main resource shows no icon, nor does a set building, even if its
        // product decays.
        var isShown = type is not null && decay.IsResourceDecaying(type) && !sets.IsSetBuilding(entity.CityEntityConfig);
        Node.SetActive(isShown);
        if (!isShown)
            return;

        // The type cannot be null here, because isShown is false without one.
        var rate = decay.GetDecayRate(type!).ToString(System.Globalization.CultureInfo.InvariantCulture);
        tooltip.SetParam(this._("%s decays every night by %s%", resources.GetResourceNameForResourceType(type!), rate));
    }
}
