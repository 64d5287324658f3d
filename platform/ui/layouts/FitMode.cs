namespace Tessary.Platform.Ui.Layouts;

/// <summary>Which size a <see cref="ContentSizeFitter"/> gives its node.</summary>
public enum FitMode
{
    None,
    Min,
    Preferred,
}
