namespace Tessary.Client.Game.WorldMap.Provinces;

/// <summary>A province with a countdown, for example until the player can empty a gold mine again.</summary>
public interface ITrackingProvince : IWorldMapProvince
{
    RemainingTime RemainingTime { get; set; }
}
