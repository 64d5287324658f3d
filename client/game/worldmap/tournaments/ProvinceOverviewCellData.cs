namespace Tessary.Client.Game.WorldMap.Tournaments;

/// <param name="ProvinceCountDownOver">Asks the server again.</param>
public sealed record ProvinceOverviewCellData(ProvinceProgress ProvinceProgress, int MaxEncounters, Action ProvinceCountDownOver);
