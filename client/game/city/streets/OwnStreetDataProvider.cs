namespace Tessary.Client.Game.City.Streets;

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

    protected override bool HasScheduledStreetAtPosition(GridPosition position, string connectionStrategyID) =>
        scheduled.GetStreetAtPosition(position)?.ConnectionStrategyID == connectionStrategyID;

    protected override IStreetGridData? GetStreetGridData(ICityEntity entity) => TopmostAt(entity.Position);

    private IStreetGridData? TopmostAt(GridPosition position) =>
        scheduled.GetStreetAtPosition(position) ?? StreetPlacementModel.GetStreetAtPosition(position);
}
