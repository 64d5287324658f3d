namespace Tessary.Client.Game.Fellowships.Rankings;

public enum RankingOverviewCategory
{
    WorkingPopulation,
    RequiredCulture,
    WorldMap,
    AncientWonders,
    AncientWonderEffect,
    Tournaments,
    Unknown,
}
