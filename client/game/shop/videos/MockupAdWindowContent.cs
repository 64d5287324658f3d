/*
 * Stands in for an ad and reports to the registered agent what the player does. The setup fetches
 * the agent, connects the buttons and announces the start; the updates then fill the progress bar
 * and unlock the finish button.
 */
using Tessary.Client.Engine.Ui.Buttons;
using Tessary.Client.Engine.Ui.Dialogs.Windows;

namespace Tessary.Client.Game.Shop.Videos;

/// <summary>A fake video ad, with one button for each way an ad can end.</summary>
public sealed class MockupAdWindowContent : AbstractContent
{
    private const string PLACEMENT_NAME = "mockup_window";

    [Wired] private readonly ButtonComponent finishButton = null!, errorButton = null!, closeBeforeFinishButton = null!;
    [Wired] private readonly Slider progress = null!;
    [Wired] private readonly float seconds = 6;

    [Inject] private readonly IVideoAdDataProvider videoAds = null!;

    private IMockupVideoAdAgent? agent;

    protected override void SetupUI()
    {
        agent = videoAds.GetMockupVideoAdAgent();
        if (agent is null)
        {
            ErrorTracking.RecordException(
                "NoMockupVideoAdAgentFound",
                "Tried to work with a mockup ad, but there was no registered mockup video ad agent.");
            Close();
            return;
        }

        finishButton.OverwriteOnClickListener(() => Leave(agent.FinishMockupAd));
        errorButton.OverwriteOnClickListener(() => Leave(agent.ErrorDuringLoadOfAd));
        closeBeforeFinishButton.OverwriteOnClickListener(() => Leave(agent.CloseMockupAd));
        // Locked until the bar is full, so that the player cannot finish the video early.
        finishButton.DeactivateButton();
        agent.StartMockupAd(PLACEMENT_NAME);
    }

    // Measures the progress by the frame time, because `GameClock` is paused during a video.
    protected override void OnUpdate()
    {
        if (progress.Value >= progress.MaxValue)
            return;
        // Adds the frame's share of the duration: with 6 seconds and a maximum of 1, a frame of
        // 0.06 seconds adds 0.01.
        progress.Value += Time.Delta / seconds * progress.MaxValue;
        if (progress.Value >= progress.MaxValue)
            finishButton.ActivateButton();
    }

    protected override void OnDestroy()
    {
        // Covers a window that goes away without a button click. After a click this is a second
        // report, which PracticeVideos ignores because nothing is playing any more.
        agent?.CloseMockupAd();
        base.OnDestroy();
    }

    private void Leave(Action how)
    {
        // Must come before Close, because the report from OnDestroy could otherwise arrive first
        // and end the video without its reward.
        how();
        Close();
    }
}
