/*
 * Passes visibility and sprites on to whichever halves are set. A missing half is skipped, and a
 * null sprite is assigned like any other.
 */
namespace Tessary.Client.Engine.Ui.Dialogs.Windows;

/// <summary>The two halves of a split background.</summary>
public sealed class BackgroundImages
{
    public Image? LeftImage { get; set; }

    public Image? RightImage { get; set; }

    public void SetActive(bool active)
    {
        LeftImage?.Node.SetActive(active);
        RightImage?.Node.SetActive(active);
    }

    public void SetSprites(Sprite? left, Sprite? right)
    {
        LeftImage?.Sprite = left;
        RightImage?.Sprite = right;
    }
}
