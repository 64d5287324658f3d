namespace Tessary.Client.Game.Buildings.Wonders.Panel;

/// <param name="ReachedLevelNumber">0 for a wonder that is not built.</param>
public sealed record AncientWonderLevelsViewData(ICityEntityConfig CityEntityConfig, int ReachedLevelNumber, bool IsMaxLevel);
