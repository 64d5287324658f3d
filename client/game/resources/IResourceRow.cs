/*
 * Describes one row of a layout as an ordered list of groups.
 */
namespace Tessary.Client.Game.Resources;

public interface IResourceRow
{
    IReadOnlyList<IResourceGroup> ResourceGroups { get; }
}
