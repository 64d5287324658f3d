using Tessary.Client.Game.Social.Players;

namespace Tessary.Client.Game.Fellowships;

/// <summary>The text fields in the overview of a fellowship.</summary>
public sealed class GuildOverviewDataMediator : Component
{
    [Wired] private readonly Text nameText = null!, pointsText = null!, rankText = null!, membersCountText = null!;
    [Wired] private readonly Text fellowshipLevelText = null!, descriptionText = null!;

    public void UpdateGuildTitle(IGuildInfo guild) => nameText.Text = guild.Name;

    public void UpdateGuildTexts(IGuild guild)
    {
        UpdateGuildTitle(guild);
        pointsText.Text = guild.Points.ToString();
        rankText.Text = guild.Rank.ToString();
        membersCountText.Text = $"{guild.Members.Count}/{OwnGuildModel.MAX_GUILD_MEMBER}";
        fellowshipLevelText.Text = guild.Level.ToString();
        descriptionText.Text = guild.Description;
    }
}
