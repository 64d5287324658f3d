using Tessary.Client.Game.Resources;

namespace Tessary.Client.Game.Buildings.Sets;

/// <summary>Buildings that do better side by side.</summary>
public interface IBuildingSet
{
    string Id { get; }

    string Name { get; }

    bool IsBuildingPartOfSet(ICityEntityConfig config);

    ISetBuilding? GetSetBuilding(ICityEntityConfig config);

    /// <summary>In the order in which neighbours unlock them; none for a building of no set.</summary>
    IReadOnlyList<ISetBonus>? GetSetBonuses(ICityEntityConfig config);

    /// <summary>All bonuses on the building's reference product; none without one.</summary>
    IReadOnlyList<Resource>? GetCalculatedSetBonuses(ICityEntityConfig config);

    /// <summary>What the neighbours that stand there add to its present yield.</summary>
    IReadOnlyList<Resource> GetUnlockedSetBonuses(ICityEntity entity);
}
