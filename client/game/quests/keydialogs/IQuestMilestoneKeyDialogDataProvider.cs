namespace Tessary.Client.Game.Quests.KeyDialogs;

/// <summary>How far the story of the running event has been told.</summary>
public interface IQuestMilestoneKeyDialogDataProvider
{
    KeyDialogData? GetLastUnlockedKeyDialog();

    /// <summary>Null without a story.</summary>
    List<KeyDialogData>? GetAllUnlockedKeyDialogDatas();

    /// <summary>The quest that was finished last unlocked a page.</summary>
    bool IsAtKeyDialogKey();

    KeyDialog? GetKeyDialog();
}
