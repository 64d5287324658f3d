namespace Tessary.Client.Game.City.BuildMenu;

public interface IPremiumBuildingHintConfigModelDataProvider
{
    /// <summary>None if nothing is lacking, or if nothing that would help can be built yet.</summary>
    BuildingHint? GetBuildingHint(ICityEntityConfig nextLevelConfig);
}
