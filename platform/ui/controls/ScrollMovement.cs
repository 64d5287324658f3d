namespace Tessary.Platform.Ui.Controls;

/// <summary>What happens at the ends of a scroll view's content.</summary>
public enum ScrollMovement
{
    /// <summary>The content can be pulled beyond its ends and springs back.</summary>
    Elastic,

    Clamped,

    Unrestricted,
}
