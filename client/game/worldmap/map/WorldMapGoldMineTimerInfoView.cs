/*
 * Counts down every frame, but writes the text only when the whole second has changed.
 */
namespace Tessary.Client.Game.WorldMap.Map;

/// <summary>Shows how long a gold mine needs to fill again.</summary>
public sealed class WorldMapGoldMineTimerInfoView : Component
{
    [Wired] private readonly Text timeText = null!;

    private RemainingTime remaining = RemainingTime.ZERO;
    private int shownSeconds = -1;

    public void UpdateTime(RemainingTime remainingTime)
    {
        remaining = remainingTime;
        // Forgets the last value written, so a reused panel writes the new mine's time at its next
        // update.
        shownSeconds = -1;
    }

    protected override void OnUpdate()
    {
        var seconds = remaining.GetRemainingWholeSeconds();
        if (seconds == shownSeconds)
            return;
        shownSeconds = seconds;
        timeText.Text = TimeFormatting.GetRunningTimeDisplay(seconds);
    }
}
