namespace Tessary.Client.Game.SeasonPass.Tournaments.Overview;

/// <param name="ProvinceCountDownOver">Asks the server again.</param>
public sealed record ProvinceOverviewCellData(ProvinceProgress ProvinceProgress, int MaxEncounters, Action ProvinceCountDownOver);
