namespace Tessary.World.Features;

/// <summary>A quest that a player has.</summary>
internal sealed class QuestUnderway
{
    public int Id { get; set; }

    /// <summary>The one that the city was in when the quest began, so that it pays what it promised.</summary>
    public int Chapter { get; set; }

    /// <summary>When the player can start on it.</summary>
    public long OpensAt { get; set; }

    /// <summary>What has been done towards each goal.</summary>
    public List<int> Counts { get; set; } = [];

    /// <summary>The progress that the player has looked at; -1 while the quest is new.</summary>
    public int Seen { get; set; } = -1;
}
