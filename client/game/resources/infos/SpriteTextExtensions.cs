namespace Tessary.Client.Game.Resources.Infos;

public static class SpriteTextExtensions
{
    /// <summary>Shows the <see cref="IResourceInfo.SpriteText"/> of the info, or hides the label if there is no text.</summary>
    public static void ShowSpriteText(this Text label, IResourceInfo info)
    {
        label.Node.SetActive(!string.IsNullOrEmpty(info.SpriteText));
        label.Text = info.SpriteText;
        label.Color = info.SpriteTextColor;
    }
}
