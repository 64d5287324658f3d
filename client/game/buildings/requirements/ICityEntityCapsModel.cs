namespace Tessary.Client.Game.Buildings.Requirements;

/// <summary>How many buildings of one kind a city may hold.</summary>
public interface ICityEntityCapsModel
{
    /// <summary>0 if there is no limit.</summary>
    int GetCapForCityEntityConfig(ICityEntityConfig config);

    bool HasMaximumAmountOfBuildings(ICityEntityConfig config);
}
