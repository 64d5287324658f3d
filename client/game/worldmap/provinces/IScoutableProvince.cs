namespace Tessary.Client.Game.WorldMap.Provinces;

/// <summary>A province that the player may scout next.</summary>
public interface IScoutableProvince : IWorldMapProvince
{
    int Costs { get; }

    int Difficulty { get; }

    ScoutableProvinceState State { get; }
}
