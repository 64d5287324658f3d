namespace Tessary.Client.Game.City.Streets;

/// <summary>The own city's streets. A planned street joins the placed ones, and hides the one on its cell.</summary>
public interface IOwnStreetDataProvider : IStreetDataProvider
{
    /// <inheritdoc cref="BaseStreetDataProvider.GetSpriteIndex"/>
    int GetSpriteIndex(ICityEntity entity);

    List<ICityEntity> GetScheduledStreets();

    int GetScheduledStreetCount();

    GridPosition GetCurrentScheduledStreetPosition();

    GridPosition GetPreviousScheduledStreetPosition();

    ICityEntity? GetAnyStreetAtPosition(GridPosition position);

    ICityEntity? GetPlacedStreetAtPosition(GridPosition position);
}
