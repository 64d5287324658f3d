namespace Tessary.Client.Game.Buildings.Production;

/// <summary>The boosts of one kind of resource. A building's own takes the place of the city's; 0 or less is no boost.</summary>
public interface IActiveBoost
{
    bool IsModifierFactor(BoostCategory category, int entityId);
    float GetValue(BoostCategory category, int entityId);
    bool HasBoost(BoostCategory category, int entityId);
}
