using Tessary.Client.Engine.Ui.Progress;

namespace Tessary.Client.Game.Resources.Tooltips;

/// <summary>Shows how much of a provision is in use. The colour changes if the city demands more than there is.</summary>
public sealed class ProvisionUsageBar : Component
{
    [Wired] private readonly ProgressBar progressBar = null!;
    [Wired] private readonly Sprite progressFillDefault = null!, progressFillOverdemand = null!;

    public void Show(int available, int required)
    {
        progressBar.MaxValue = Math.Max(available + required, 0);
        progressBar.Value = required;
        progressBar.SetProgressText(required);
        progressBar.SetFillImageSprite(available < 0 ? progressFillOverdemand : progressFillDefault);
    }
}
