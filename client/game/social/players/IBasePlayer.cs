/*
 * Identifies a player; only the id is sure to be present.
 */
namespace Tessary.Client.Game.Social.Players;

public interface IBasePlayer
{
    int Id { get; }

    string? Name { get; }

    string? Avatar { get; }

    Race? Race { get; }
}
