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

    /// <summary>How many encounters the player has completed since the province last opened.</summary>
    public int Encounters { get; set; }

    public int Level { get; }

    /// <summary>The province's number, as shown to the player.</summary>
    public int Number { get; }

    public OffsetCoordinate Coordinate { get; }

    /// <summary>The rewards for completing the province's next level.</summary>
    public IReadOnlyList<IReward> Rewards { get; }

    /// <summary>The seconds until the province opens again. Never below 0.</summary>
    public int UpgradeTime
    {
        get => (int)Math.Max(0, due - (long)GameClock.TimeSinceStart);
        set => due = value + (long)GameClock.TimeSinceStart;
    }
}
