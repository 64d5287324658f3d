/*
 * Takes in the building sets that SetBuildingsModel is to hold.
 */
namespace Tessary.Client.Game.Trade.Sets;

public interface ISetBuildingsModelSetter
{
    void SetBuildingSets(List<IBuildingSet> sets);
}
