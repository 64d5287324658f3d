namespace Tessary.Client.Engine.Ui.Progress;

public enum ProgressTextDisplayStyle
{
    /// <summary>"1/3 Tools".</summary>
    Partial,

    /// <summary>"3 x Tools".</summary>
    TotalTimes,

    /// <summary>"3 Tools".</summary>
    Total,
}
