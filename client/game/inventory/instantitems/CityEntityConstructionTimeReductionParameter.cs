/*
 * Describes a building's construction timer to the time-reduction window, where levels below 2
 * read as constructing and higher ones as upgrading.
 */
namespace Tessary.Client.Game.Inventory.InstantItems;

public sealed class CityEntityConstructionTimeReductionParameter(ICityEntity entity)
    : AbstractCityEntityTimeReductionParameter(entity)
{
    public override string GetText() =>
        CityEntity.CityEntityConfig.Level < 2 ? this._("Constructing... ") : this._("Upgrading...");

    public override int GetTotalTime() => CityEntity.CityEntityConfig.ConstructionTime;
}
