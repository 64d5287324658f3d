/*
 * Describes a building set, with bonuses unlocked by an entity or listed for its config.
 */
using Tessary.Client.Game.Model.Resources;

namespace Tessary.Client.Game.Trade.Sets;

public interface IBuildingSet
{
    string Id { get; }

    string Name { get; }

    IReadOnlyList<Resource> GetUnlockedSetBonuses(ICityEntity entity);

    IReadOnlyList<ISetBonus>? GetSetBonuses(ICityEntityConfig config);
}
