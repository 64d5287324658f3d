/*
 * Presents watching one video as a quest step with fixed values: the progress stays at 0 of 1 and
 * nothing has to be paid. An attempt to update the progress is recorded as an error and changes
 * nothing.
 */
using Tessary.Client.Game.Quests;

namespace Tessary.Client.Game.Shop.Videos;

public sealed class VideoAdQuestProgress : IQuestProgress
{
    public static string WatchAVideo => Translation.Of("VIDEO_ADS|Watch a video ad");

    public int Id => 0;

    public string IconType => "quest_sc_videoad";

    public string Description { get; } = WatchAVideo;

    public string Hint => "";

    public int CurrentProgress => 0;

    public int MaxProgress => 1;

    public bool HasPayCondition => false;

    public string? TypeData => null;

    public void UpdateProgress(int current, int max) => ErrorTracking.RecordException(
        "UpdatedProgressOfVideoAdWQuest",
        "There was an attempt at updating the progress of a VideoAdQuestProgress, which shouldn't happen.");
}
