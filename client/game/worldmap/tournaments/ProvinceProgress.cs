using Tessary.Api.Records;
using Tessary.Client.Game.Rewards;
using Tessary.Client.Game.Rewards.Conversion;

namespace Tessary.Client.Game.WorldMap.Tournaments;

public sealed class ProvinceProgress
{
    private long due;

    public ProvinceProgress(ProvinceProgressVO vo, IRewardVOConverter rewards)
    {
        Encounters = vo.encounters;
        Level = vo.level;
        Number = vo.number;
        Coordinate = new OffsetCoordinate(vo.r, vo.q);
        Rewards = rewards.ConvertRewards(vo.rewards);
        UpgradeTime = vo.upgradeTime;
    }

    /// <summary>The encounters done at the present level.</summary>
    public int Encounters { get; set; }

    public int Level { get; }

    /// <summary>The number that the player sees.</summary>
    public int Number { get; }

    public OffsetCoordinate Coordinate { get; }

    /// <summary>For the present level.</summary>
    public IReadOnlyList<IReward> Rewards { get; }

    /// <summary>The seconds until it opens again; never below 0.</summary>
    public int UpgradeTime
    {
        get => (int)Math.Max(0, due - (long)GameClock.TimeSinceStart);
        set => due = value + (long)GameClock.TimeSinceStart;
    }
}
