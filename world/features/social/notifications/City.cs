namespace Tessary.World.Features;

partial class City
{
    /// <summary>The player's notices. The newest is last.</summary>
    public List<Notice> Notices { get; set; } = [];

    public int LastNotice { get; set; }

    /// <summary>How many notices the player has not seen yet.</summary>
    public int UnseenNotices { get; set; }
}
