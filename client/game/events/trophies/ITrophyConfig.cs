/*
 * Read-only description of a trophy, with its requirement as a whole number.
 */
namespace Tessary.Client.Game.Events.Trophies;

public interface ITrophyConfig
{
    string Name { get; }

    int Requirement { get; }

    string Description { get; }
}
