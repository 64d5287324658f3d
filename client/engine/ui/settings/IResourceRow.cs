/*
 * Describes a row as a list of groups, each naming resource types.
 */
namespace Tessary.Client.Engine.Ui.Settings;

public interface IResourceRow
{
    IReadOnlyList<IResourceGroup> ResourceGroups { get; }
}
