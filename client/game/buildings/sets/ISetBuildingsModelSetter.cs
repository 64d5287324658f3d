namespace Tessary.Client.Game.Buildings.Sets;

public interface ISetBuildingsModelSetter
{
    void SetBuildingSets(List<IBuildingSet> sets);
}
