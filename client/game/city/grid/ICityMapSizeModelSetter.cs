/*
 * Write access to the map size, which `ICityMapSizeModel` only lets callers read.
 */
using Tessary.Client.Core.Api.Records;

namespace Tessary.Client.Game.City.Grid;

public interface ICityMapSizeModelSetter
{
    void SetSize(CityGridSizeVO size);
}
