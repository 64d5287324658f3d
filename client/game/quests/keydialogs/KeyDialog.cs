namespace Tessary.Client.Game.Quests.KeyDialogs;

/// <summary>The story of one event, told as its quests are finished.</summary>
/// <param name="Type">The event's board, as the server names it.</param>
public sealed record KeyDialog(string Type, string SubType, IReadOnlyList<KeyDialogData> KeyDialogDatas);

/// <summary>What is told once <paramref name="Key"/> quests are finished.</summary>
public sealed record KeyDialogData(string Key, IReadOnlyList<KeyDialogEntry> Entries)
{
    /// <summary>Null, which is never reached, for a key that is no number.</summary>
    public int? Progress => int.TryParse(Key, out var progress) ? progress : null;
}

public sealed record KeyDialogEntry(string? QuestGiverId, string? Headline, string? Description);
