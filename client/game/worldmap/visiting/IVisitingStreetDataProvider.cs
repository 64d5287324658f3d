/*
 * Adds to the street queries the sprite index with which VisitedCityMediator draws a street.
 */
using Tessary.Client.Game.City.Streets;

namespace Tessary.Client.Game.WorldMap.Visiting;

public interface IVisitingStreetDataProvider : IStreetDataProvider
{
    /// <inheritdoc cref="BaseStreetDataProvider.GetSpriteIndex"/>
    int GetSpriteIndex(ICityEntity entity);
}
