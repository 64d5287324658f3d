/*
 * Lets callers hand a view the row that it displays.
 */
namespace Tessary.Client.Game.Resources.Infos;

public interface IResourceRowView
{
    void SetResourceInfo(IResourceInfo info);
}
