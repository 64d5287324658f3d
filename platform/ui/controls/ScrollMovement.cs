namespace Tessary.Platform.Ui.Controls;

/// <summary>What happens at the ends of a scroll view's content.</summary>
public enum ScrollMovement
{
    /// <summary>It can be pulled beyond them and springs back.</summary>
    Elastic,

    Clamped,

    Unrestricted,
}
