using Tessary.Client.Game.Social.Players;

namespace Tessary.Client.Game.WorldMap.Provinces;

/// <summary>The site of a city. Its remaining time is the time until the player can help the city's owner again.</summary>
public interface IPlayerProvince : ITrackingProvince
{
    int PlayerId { get; }

    IProvincePlayerInformation? ProvincePlayerInformation { get; }

    /// <summary>Whether no player has a city on this site.</summary>
    bool IsEmpty { get; }
}
