/*
 * Lists the categories in the order in which the overview shows them; RankingOverviewModel also
 * uses the values as indexes into its name table, with Unknown last.
 */
namespace Tessary.Client.Game.Social.Rankings;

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
