namespace Tessary.Client.Game.WorldMap.Scouting;

/// <summary>Calculates the price of scouting in each chapter of research, in percent of the first chapter's price.</summary>
public static class ScoutingCostPercentageCalculator
{
    private const double BASE_SCOUTING_FACTOR = 0.75;

    public static int CalculateScoutingCostsInPercent(int technologySectionNumber) =>
        (int)(100 * Math.Pow(BASE_SCOUTING_FACTOR, technologySectionNumber - 1));
}
