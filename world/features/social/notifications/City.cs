namespace Tessary.World.Features;

partial class City
{
    /// <summary>The newest last.</summary>
    public List<Notice> Notices { get; set; } = [];

    public int LastNotice { get; set; }

    /// <summary>Whether there are some that the player has not been shown.</summary>
    public int UnseenNotices { get; set; }
}
