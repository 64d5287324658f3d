using Tessary.Client.Engine.Ui.Buttons;

namespace Tessary.Client.Game.Fellowships.Members;

/// <summary>A card for one of the four ranks that the player can give to a member.</summary>
public sealed class MemberStatusCardMediator : Component
{
    [Wired] private readonly int guildRoleId;
    [Wired] private readonly Node selectedState = null!;
    [Wired] private readonly ButtonComponent selectButton = null!;
    [Wired] private readonly Text headline = null!, descriptionText = null!;

    [Inject] private readonly IOwnGuildDataProvider ownGuild = null!;

    public void UpdateWithData(IGuildMember guildMember, Action<IGuildMember, GuildRole> onClickAction)
    {
        var role = GuildRole.GetRoleForId(guildRoleId);
        headline.Text = role.Name;
        descriptionText.Text = role.Description;
        selectedState.SetActive(role == guildMember.Role);
        selectButton.Node.SetActive(role != guildMember.Role);
        selectButton.OverwriteOnClickListener(() => onClickAction(guildMember, role));
        selectButton.SetButtonActive(
            role != GuildRole.ArchMage || ownGuild.HasPermission(GuildPermission.CHANGE_ARCHMAGE_STATUS));
    }
}
