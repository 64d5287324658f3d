namespace Tessary.Client.Game.Fellowships.Adventures;

public interface IWaypointConfig
{
    FellowshipAdventureWaypointType Type { get; }

    /// <summary>A flag, or a waypoint without a theme.</summary>
    bool IsFlagTypeNode();
}
