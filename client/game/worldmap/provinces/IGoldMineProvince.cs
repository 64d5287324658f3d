using Tessary.Client.Game.Resources;

namespace Tessary.Client.Game.WorldMap.Provinces;

public interface IGoldMineProvince : ITrackingProvince
{
    bool IsReadyToCollect { get; }

    ResourceCollection Rewards { get; }

    /// <summary>Set while a collection is under way.</summary>
    bool IsLocked { get; set; }
}
