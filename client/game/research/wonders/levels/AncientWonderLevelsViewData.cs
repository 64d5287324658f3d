namespace Tessary.Client.Game.Research.Wonders.Levels;

/// <param name="ReachedLevelNumber">0 for a wonder that is not built.</param>
public sealed record AncientWonderLevelsViewData(ICityEntityConfig CityEntityConfig, int ReachedLevelNumber, bool IsMaxLevel);
