namespace Tessary.Client.Game.Research;

/// <summary>A technology with the player's progress in it.</summary>
public interface ITechTreeTechnology
{
    string Id { get; }
}
