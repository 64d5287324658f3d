using Tessary.Client.Engine.Ui.Dialogs.Windows;
using Tessary.Client.Engine.Ui.Lists;
using Tessary.Client.Game.Social.Players;
using Tessary.Client.Game.WorldMap.Visiting;

namespace Tessary.Client.Game.Fellowships.Members;

/// <summary>Lists the members of any fellowship. A tap on a member opens a menu, and a second tap closes the menu.</summary>
public class BaseGuildMemberListMediator : AbstractContent<IGuild>
{
    [Wired] private readonly Template rowTemplate = null!;
    [Wired] private readonly RecyclerScrollview list = null!;
    [Wired] private readonly GuildMemberContextTooltip contextTooltip = null!;

    [Inject] private readonly IOwnPlayerModelDataProvider ownPlayer = null!;
    [Inject] private readonly IOwnGuildDataProvider ownGuild = null!;
    [Inject] private readonly VisitCityCommand visitCity = null!;

    private GuildMemberListAdapter? listAdapter;
    private int? lastTapped;

    protected IOwnGuildDataProvider OwnGuild => ownGuild;

    protected IGuild? CurrentGuild { get; private set; }

    public static bool CanStatusOfTargetMemberBeChanged(bool isOwnGuild, GuildRole ownGuildRole, IGuildMember member) =>
        isOwnGuild && ownGuildRole.HasPermission(GuildPermission.CHANGE_MEMBER_STATUS) && member.Role != GuildRole.ArchMage;

    public static bool CanTargetMemberBeExpelled(bool isOwnGuild, bool isSelf, GuildRole ownGuildRole, IGuildMember member) =>
        isOwnGuild && !isSelf && ownGuildRole.HasPermission(GuildPermission.EXPEL_MEMBERS) && member.Role != GuildRole.ArchMage;

    protected override void UpdateUIWithData(IGuild data)
    {
        CurrentGuild = data;
        if (listAdapter is null)
            list.SetAdapter(listAdapter = new GuildMemberListAdapter(rowTemplate, data, OnRowClicked, Container));
        else
            listAdapter.Show(data);
    }

    private void OnRowClicked(IGuildMember member, Node row)
    {
        if (lastTapped == member.Id && contextTooltip.IsOpen)
        {
            lastTapped = null;
            contextTooltip.HideTooltip();
            return;
        }

        lastTapped = member.Id;
        var role = OwnGuild.GetOwnRole();
        var isSelf = member.Id == ownPlayer.Id;
        var isOwn = CurrentGuild is { } guild && OwnGuild.IsOwnGuild(guild.Id);
        var canChange = CanStatusOfTargetMemberBeChanged(isOwn, role, member);
        var canExpel = CanTargetMemberBeExpelled(isOwn, isSelf, role, member);
        contextTooltip.HideTooltip(forceNonAnimated: true);
        if ((!isSelf && visitCity.IsBound) || canChange || canExpel)
            contextTooltip.ShowTooltip(new(canChange, canExpel, member, !isSelf, contextTooltip), row);
    }
}
