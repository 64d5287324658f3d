namespace Tessary.Client.Game.Events.SeasonPass;

/// <summary>The progress bar between two levels. Only the bar after the player's current level also shows numbers.</summary>
public sealed class SeasonPassLaneLocalProgress : SceneObjectWithSignalSubscriber
{
    [Wired] private readonly Node hider = null!;
    [Wired] private readonly Text? progressText;
    [Wired] private readonly Image? progressBar;

    [Inject] private readonly ISeasonPassDataProvider seasonPass = null!;

    public void Setup(ISeasonPassLevel level)
    {
        var current = seasonPass.GetCurrentLevelId();
        var next = current == level.Id ? seasonPass.GetLevel(current + 1) : null;
        progressBar?.FillAmount = seasonPass.GetXpProgressForLevel(level.Id + 1);
        hider.SetActive(next is not null);
        if (next is not null)
            progressText?.Text = $"{seasonPass.GetXpFromCurrentToNextLevel(next.Id)} / {next.RequiredXp}";
    }
}
