using Tessary.Api.Records;

namespace Tessary.Client.Game.WorldMap.Provinces;

public enum ScoutableProvinceState
{
    UNLOCKED,
    LOCKED_COMPLETE_BORDERING_PROVINCES,
    LOCKED_COMPLETE_MORE_QUESTS,
}

/// <summary>A province that the player can scout, either now or after the condition in <see cref="State"/> is met.</summary>
public interface IScoutableProvince : IWorldMapProvince
{
    int Costs { get; }

    int Difficulty { get; }

    ScoutableProvinceState State { get; }
}

public sealed class ScoutableProvince(ScoutProvinceVO vo) : WorldMapProvince(vo.location.r, vo.location.q), IScoutableProvince
{
    public override ProvinceGroup Group => ProvinceGroup.SCOUTABLE;

    public int Costs => vo.costs;

    public int Difficulty => vo.difficulty;

    public int Distance => vo.distance;

    /// <summary>An unknown state counts as unlocked, and is reported.</summary>
    public ScoutableProvinceState State
    {
        get
        {
            switch (vo.state)
            {
                case "LOCKED_COMPLETE_BORDERING_PROVINCES":
                    return ScoutableProvinceState.LOCKED_COMPLETE_BORDERING_PROVINCES;
                case "LOCKED_COMPLETE_MORE_QUESTS":
                    return ScoutableProvinceState.LOCKED_COMPLETE_MORE_QUESTS;
                case "UNLOCKED":
                    break;
                default:
                    ErrorTracking.RecordException(
                        "UnknownScoutableProvinceState", $"Unknown Scoutable Province State: {vo.state}");
                    break;
            }

            return ScoutableProvinceState.UNLOCKED;
        }
    }
}
