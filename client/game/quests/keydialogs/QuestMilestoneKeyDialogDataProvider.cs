using Tessary.Client.Game.Events;
using Tessary.Client.Game.Quests.Milestones;

namespace Tessary.Client.Game.Quests.KeyDialogs;

/// <summary>The running event's story, and which of its pages the player has unlocked.</summary>
public interface IQuestMilestoneKeyDialogDataProvider
{
    KeyDialogData? GetLastUnlockedKeyDialog();

    /// <summary>The unlocked pages; null if the event has no story.</summary>
    List<KeyDialogData>? GetAllUnlockedKeyDialogDatas();

    /// <summary>Whether the player has just unlocked a page of the story.</summary>
    bool IsAtKeyDialogKey();

    KeyDialog? GetKeyDialog();
}

public sealed class QuestMilestoneKeyDialogDataProvider(
    IQuestMilestoneDataProvider milestones, IKeyDialogModelGetter model, ICurrencyEventDataProvider currencyEvents)
    : IQuestMilestoneKeyDialogDataProvider
{
    public KeyDialogData? GetLastUnlockedKeyDialog() => GetAllUnlockedKeyDialogDatas()?.LastOrDefault();

    public List<KeyDialogData>? GetAllUnlockedKeyDialogDatas() =>
        GetKeyDialog()?.KeyDialogDatas.Where(data => data.Progress <= milestones.GetRawProgress()).ToList();

    public bool IsAtKeyDialogKey() =>
        GetLastUnlockedKeyDialog() is { } last && last.Progress == milestones.GetRawProgress();

    public KeyDialog? GetKeyDialog() => currencyEvents.GetActiveEvent() is { } running
        ? model.GetKeyDialog(CurrencyEventTypeHelper.ToString(running.CurrencyEventType), running.SubType)
        : null;
}
