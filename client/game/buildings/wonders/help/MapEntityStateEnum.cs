namespace Tessary.Client.Game.Buildings.Wonders.Help;

/// <summary>How a wonder stands in another player's city.</summary>
public enum MapEntityStateEnum
{
    NotPlaced = 0,
    Constructing = 1,
    Upgrading = 2,
    Ready = 3,
    Unconnected = 4,
}
