using Tessary.Client.Core.Content.Assets;
using Tessary.Client.Engine.Ui;
using Tessary.Client.Engine.Ui.Progress;

namespace Tessary.Client.Game.Fellowships.Perks;

/// <summary>
/// Shows the fellowship's progress towards the shared rewards of a tournament or the spire, and the remaining time.
/// </summary>
public abstract class RewardProgressView : SceneObjectWithSignalSubscriber
{
    [Wired] private readonly ProgressBar progressBar = null!;
    [Wired] private readonly Text? timerText;
    [Wired] private readonly List<DesaturateShaderGroup> participationGroups = [];

    protected ProgressBar ProgressBar => progressBar;

    [Wired]
    protected Text ParticipationInfoText { get; private set; } = null!;

    [Wired]
    protected Node ParticipationInfoNode { get; private set; } = null!;

    [Wired]
    protected Node BannerContainer { get; private set; } = null!;

    [field: Inject]
    protected IAllAssetsProvider Assets { get; private set; } = null!;

    protected CountDownTimer CountDownTimer { get; } = new();

    /// <summary>Greys out the rewards if the player has made no progress.</summary>
    public void SetProgressActive(bool hasProgress)
    {
        foreach (var group in participationGroups)
        {
            group.Desaturate(!hasProgress);
            group.Highlight(!hasProgress);
        }
    }

    public void SetProgressValues(int current, int max)
    {
        (progressBar.MinValue, progressBar.MaxValue) = (0, max);
        progressBar.Value = current;
    }

    public void SetBannerText(string text) => timerText?.Text = text;

    public void StopTimer() => CountDownTimer.Stop();

    protected void TimerTick(double remainingSeconds) =>
        SetBannerText(TimeFormatting.GetRunningTimeDisplay((int)remainingSeconds));

    protected void FinishedCallback() => StopTimer();

    protected override void OnDestroy()
    {
        StopTimer();
        base.OnDestroy();
    }
}
