/*
 * Represents a gold mine built from a server record, with its rewards and a cooldown that decides,
 * together with the lock, when it can be collected.
 */
using Tessary.Api.Records;
using Tessary.Client.Game.Resources;

namespace Tessary.Client.Game.WorldMap.Provinces;

public interface IGoldMineProvince : ITrackingProvince
{
    bool IsReadyToCollect { get; }

    ResourceCollection Rewards { get; }

    /// <summary>Whether the player has just emptied the mine, and the server has not answered yet.</summary>
    bool IsLocked { get; set; }
}

public sealed class GoldMineProvince(GoldMineProvinceVO vo) : WorldMapProvince(vo.r, vo.q), IGoldMineProvince
{
    public override ProvinceGroup Group => ProvinceGroup.GOLD_MINES;

    public override bool IsScouted => true;

    public RemainingTime RemainingTime { get; set; } = RemainingTime.CreateRemainingTimeFor(vo.coolDown);

    public ResourceCollection Rewards { get; } = ResourceCollectionBuilder.From(vo.rewards);

    public bool IsLocked { get; set; }

    /// <summary>
    /// Ready once less than one whole second is left: 0 passes, 1 does not. The lock blocks a
    /// second collection even when the countdown is over.
    /// </summary>
    public bool IsReadyToCollect => !IsLocked && RemainingTime.GetRemainingWholeSeconds() < 1;
}
