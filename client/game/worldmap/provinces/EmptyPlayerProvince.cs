using Tessary.Client.Game.Social.Players;

namespace Tessary.Client.Game.WorldMap.Provinces;

/// <summary>A placeholder for a cell that can hold a city or a gold mine, as long as the server has sent neither.</summary>
public sealed class EmptyPlayerProvince(int columnIndex, int rowIndex)
    : WorldMapProvince(columnIndex, rowIndex), IPlayerProvince
{
    public override ProvinceGroup Group => ProvinceGroup.CITIES;

    public int PlayerId => PlayerConstants.UNDEFINED_PLAYER_ID;

    public IProvincePlayerInformation? ProvincePlayerInformation => null;

    public bool IsEmpty => true;

    /// <summary>Always zero, whatever is set.</summary>
    public RemainingTime RemainingTime { get => RemainingTime.ZERO; set { } }
}
