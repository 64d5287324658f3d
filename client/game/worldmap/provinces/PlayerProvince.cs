/*
 * Represents a city site built from a server record, where a player id of 0 means that nobody
 * lives there.
 */
using Tessary.Api.Records;
using Tessary.Client.Game.Social.Players;

namespace Tessary.Client.Game.WorldMap.Provinces;

public sealed class PlayerProvince(PlayerProvinceVO vo) : WorldMapProvince(vo.r, vo.q), IPlayerProvince
{
    public override ProvinceGroup Group => ProvinceGroup.CITIES;

    public override bool IsScouted => vo.known;

    public int PlayerId => vo.player_id;

    /// <summary>
    /// Created once and kept, because the countdown below is stored in it.
    /// </summary>
    public IProvincePlayerInformation? ProvincePlayerInformation { get; } =
        vo.player_id == 0 ? null : new ProvincePlayerProvinceInformation(vo);

    public bool IsEmpty => ProvincePlayerInformation is null;

    /// <summary>The time until the player can help this neighbour again.</summary>
    public RemainingTime RemainingTime
    {
        // An empty site reads as zero, and setting its time does nothing.
        get => RemainingTime.CreateRemainingTimeFor(ProvincePlayerInformation?.RemainingTime ?? 0);
        set => ProvincePlayerInformation?.RemainingTime = value.GetRemainingWholeSeconds();
    }
}
