namespace Tessary.Client.Game.Quests.KeyDialogs;

/// <summary>The story of one event. Its pages are unlocked as the player finishes the event's quests.</summary>
/// <param name="Type">The server's name for the type of event.</param>
public sealed record KeyDialog(string Type, string SubType, IReadOnlyList<KeyDialogData> KeyDialogDatas);

/// <summary>
/// A page of the story. <paramref name="Key"/> is the number of quests that the player must finish to unlock the page.
/// </summary>
public sealed record KeyDialogData(string Key, IReadOnlyList<KeyDialogEntry> Entries)
{
    /// <summary>Null if the key is not a number. The page then stays locked.</summary>
    public int? Progress => int.TryParse(Key, out var progress) ? progress : null;
}

public sealed record KeyDialogEntry(string? QuestGiverId, string? Headline, string? Description);
