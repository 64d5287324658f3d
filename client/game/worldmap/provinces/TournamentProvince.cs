using Tessary.Api.Records;

namespace Tessary.Client.Game.WorldMap.Provinces;

/// <summary>A province of the tournament. Its remaining time is the time until the province opens again.</summary>
public interface ITournamentProvince : IGoodProvince, ITrackingProvince
{
    int Level { get; }

    int Number { get; }

    int PremiumCosts { get; set; }

    bool IsFinishedAtMaxLevel { get; }

    bool CanEnter { get; }
}

public sealed class TournamentProvince(TournamentProvinceVO vo) : GoodProvince(vo), ITournamentProvince
{
    public const int MaxLevel = 6;

    public override ProvinceGroup Group => ProvinceGroup.TOURNAMENTS;

    public int Level { get; } = vo.level;

    public int Number { get; } = vo.number;

    public RemainingTime RemainingTime { get; set; } = RemainingTime.CreateRemainingTimeFor(vo.remainingTime);

    public int PremiumCosts { get; set; } = vo.premiumCosts;

    public bool IsFinishedAtMaxLevel => IsCompleted && Level == MaxLevel;

    public bool CanEnter => !IsFinishedAtMaxLevel && RemainingTime.GetRemainingWholeSeconds() == 0;
}
