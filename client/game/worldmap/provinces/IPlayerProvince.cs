using Tessary.Client.Game.Social.Players;

namespace Tessary.Client.Game.WorldMap.Provinces;

/// <summary>
/// The site of a city. <see cref="ITrackingProvince.RemainingTime"/> counts down until the player can help the owner again.
/// </summary>
public interface IPlayerProvince : ITrackingProvince
{
    int PlayerId { get; }

    IProvincePlayerInformation? ProvincePlayerInformation { get; }

    /// <summary>True if no player has a city on this site, or if the site has not been loaded yet.</summary>
    bool IsEmpty { get; }
}
