using Tessary.Client.Game.Resources.Infos;

namespace Tessary.Client.Engine.Ui.Resources;

public interface IResourceRowView
{
    void SetResourceInfo(IResourceInfo info);
}
