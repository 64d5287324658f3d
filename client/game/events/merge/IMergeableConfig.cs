/*
 * Gives read access to the name of one mergeable piece.
 */
namespace Tessary.Client.Game.Events.Merge;

public interface IMergeableConfig
{
    string Name { get; }
}
