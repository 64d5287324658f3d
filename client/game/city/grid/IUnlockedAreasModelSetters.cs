/*
 * Write access to the unlocked land, kept apart from `IUnlockedAreasModel`, which only reads it.
 */
using Tessary.Client.Core.Api.Records;

namespace Tessary.Client.Game.City.Grid;

public interface IUnlockedAreasModelSetters
{
    /// <summary>Replaces all areas.</summary>
    void UpdateUnlockedAreasWithVOs(List<CityMapUnlockedAreaVO>? newAreas);

    void AddUnlockedArea(UnlockedArea area);
}
