namespace Tessary.Client.Game.WorldMap.Provinces;

/// <summary>A goods province of the tournament; its countdown says when it opens again.</summary>
public interface ITournamentProvince : IGoodProvince, ITrackingProvince
{
    int Level { get; }

    int Number { get; }

    int PremiumCosts { get; set; }

    bool IsFinishedAtMaxLevel { get; }

    bool CanEnter { get; }
}
