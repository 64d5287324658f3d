/*
 * Joins the placed streets of the own city with the planned ones, which are kept in a model of
 * their own. The base class counts, lists and finds neighbors among placed streets only. For the
 * sprite index it calls the two overrides here, so that planned and placed streets are drawn as
 * connected.
 */
using Tessary.Client.Game.Buildings.Entities;
using Tessary.Client.Game.City.Grid;

namespace Tessary.Client.Game.City.Streets;

/// <summary>The streets of the player's own city, and the streets that the player is planning.</summary>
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

public sealed class OwnStreetDataProvider(IOwnStreetsModel placed, IScheduledStreetsModel scheduled)
    : BaseStreetDataProvider(placed), IOwnStreetDataProvider
{
    public List<ICityEntity> GetScheduledStreets() => scheduled.GetAllStreets().ConvertAll(street => street.Entity);

    public int GetScheduledStreetCount() => scheduled.GetStreetCount();

    public GridPosition GetCurrentScheduledStreetPosition() => scheduled.GetCurrentScheduledStreetPosition();

    public GridPosition GetPreviousScheduledStreetPosition() => scheduled.GetPreviousScheduledStreetPosition();

    public ICityEntity? GetAnyStreetAtPosition(GridPosition position) => TopmostAt(position)?.Entity;

    public ICityEntity? GetPlacedStreetAtPosition(GridPosition position) =>
        StreetPlacementModel.GetStreetAtPosition(position)?.Entity;

    /// <summary>
    /// Lets a planned street count as a connected side. With a matching placed street at minus Y
    /// and a matching planned one at plus X, the sprite index is 1 + 2 = 3.
    /// </summary>
    protected override bool HasScheduledStreetAtPosition(GridPosition position, string connectionStrategyID) =>
        scheduled.GetStreetAtPosition(position)?.ConnectionStrategyID == connectionStrategyID;

    /// <summary>
    /// Goes by the entity's cell, so the planned street there decides the strategy. Without any
    /// street the result is null and the sprite index 0.
    /// </summary>
    protected override IStreetGridData? GetStreetGridData(ICityEntity entity) => TopmostAt(entity.Position);

    /// <summary>
    /// A planned street comes before the placed one that it covers.
    /// </summary>
    private IStreetGridData? TopmostAt(GridPosition position) =>
        scheduled.GetStreetAtPosition(position) ?? StreetPlacementModel.GetStreetAtPosition(position);
}
