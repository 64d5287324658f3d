namespace Tessary.Client.Game.Resources.Infos;

public static class SpriteTextExtensions
{
    /// <summary>Shows what the info writes over its icon, or hides the label if there is nothing.</summary>
    public static void ShowSpriteText(this Text label, IResourceInfo info)
    {
        label.Node.SetActive(!string.IsNullOrEmpty(info.SpriteText));
        label.Text = info.SpriteText;
        label.Color = info.SpriteTextColor;
    }
}
