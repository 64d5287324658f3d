namespace Tessary.Client.Game.WorldMap.Provinces;

/// <summary>A province with a countdown.</summary>
public interface ITrackingProvince : IWorldMapProvince
{
    RemainingTime RemainingTime { get; set; }
}
