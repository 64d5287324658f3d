using Tessary.Client.Game.Resources.Infos;

namespace Tessary.Client.Engine.Ui.Resources;

public interface IResourceContainerView
{
    void SetResourceInfos(IReadOnlyList<IResourceInfo>? infos);
}
