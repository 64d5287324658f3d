/*
 * Sets the size of the city's grid from a server record.
 */
using Tessary.Client.Core.Api.Records;

namespace Tessary.Client.Game.City;

public interface ICityMapSizeModelSetter
{
    void SetSize(CityGridSizeVO size);
}
