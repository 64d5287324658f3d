using Tessary.Client.Engine.Ui.Progress;

namespace Tessary.Client.Game.Resources.Tooltips;

/// <summary>Shows how much of a resource such as population is in use. A shortage changes the colour.</summary>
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
