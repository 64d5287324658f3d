using Tessary.Client.Game.Resources.Infos;

namespace Tessary.Client.Game.City.Views.Blimps;

public sealed class BlimpRowView : Component, IResourceRowView
{
    [Wired] private readonly Image resourceImage = null!;
    [Wired] private readonly Text resourceText = null!;

    public void SetResourceInfo(IResourceInfo info)
    {
        resourceText.Text = info.InfoText ?? "";
        resourceImage.Sprite = info.Sprite;
        resourceImage.Node.SetActive(info.Sprite is not null);
    }
}
