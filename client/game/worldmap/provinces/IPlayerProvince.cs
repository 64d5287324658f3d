using Tessary.Client.Game.Social.Players;

namespace Tessary.Client.Game.WorldMap.Provinces;

/// <summary>The site of a city; its countdown says when the owner can be helped again.</summary>
public interface IPlayerProvince : ITrackingProvince
{
    int PlayerId { get; }

    IProvincePlayerInformation? ProvincePlayerInformation { get; }

    /// <summary>Nobody lives there.</summary>
    bool IsEmpty { get; }
}
