/*
 * Replaces or updates the unlocked areas from records; the list may be null.
 */
using Tessary.Client.Core.Api.Records;

namespace Tessary.Client.Game.City;

public interface IUnlockedAreasModelSetters
{
    void UpdateUnlockedAreasWithVOs(List<CityMapUnlockedAreaVO>? areas);
}
