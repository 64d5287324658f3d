namespace Tessary.World.Features;

partial class City
{
    /// <summary>The newest last.</summary>
    public List<Notice> Notices { get; set; } = [];

    public int LastNotice { get; set; }

    /// <summary>How many notices the player has not been shown.</summary>
    public int UnseenNotices { get; set; }
}
