using Tessary.Client.Core.Frame.Settings;
using Tessary.Client.Engine.Ui.Lists;
using Tessary.Client.Game.Social.Contexts;
using Tessary.Client.Game.Social.Portraits;

namespace Tessary.Client.Game.Fellowships.Requests;

/// <summary>A list of membership requests that ends with a button.</summary>
public sealed class GuildRequestEntryScrollViewAdapter(
    IReadOnlyList<Template> templates, IEnumerable<GuildMembershipRequest> requests, Container container,
    Action<GuildMembershipRequest> accept, Action<GuildMembershipRequest> reject, ISettings settings,
    IPortraitAssetProvider portraits,
    IOwnGuildDataProvider ownGuild, PlayerContextTooltip playerTooltip, FellowshipContextTooltip fellowshipTooltip,
    OpenPlayerContextTooltipCommand openPlayerTooltip)
    : AbstractTemplatesBasedViewAdapter<GuildMembershipRequest, GuildRequestListSlot>(templates, requests)
{
    private const int APPLICATION_VIEW_TYPE = 0, BUTTON_VIEW_TYPE = 1;

    public bool IsButtonIndex(int position) => position == Data.Count;

    public override int GetItemCount() => Data.Count + 1;

    public override int GetViewTypeAtPosition(int itemIndex) =>
        IsButtonIndex(itemIndex) ? BUTTON_VIEW_TYPE : APPLICATION_VIEW_TYPE;

    public override void UpdateView(Node view, int itemIndex)
    {
        if (!IsButtonIndex(itemIndex))
            base.UpdateView(view, itemIndex);
    }

    protected override Node InstantiateObject(Template rowTemplate, int viewType) => container.Instantiate(rowTemplate, null);

    protected override void SetViewData(GuildRequestListSlot view, GuildMembershipRequest data) => view.Setup(
        data, ownGuild.IsInGuild, accept, reject, OpenMenu, settings,
        portraits.GetPlayerPortrait((data.InvitedPlayer ?? data.Player)?.Avatar));

    private void OpenMenu(GuildMembershipRequest request, Node row)
    {
        if (ownGuild.IsInGuild)
        {
            if ((request.InvitedPlayer ?? request.Player) is { } player)
                openPlayerTooltip.Execute(new(playerTooltip, null, player, row) { CanShowAcquisitionButton = false });
        }
        else if (request.GuildInfo is { } guild)
        {
            fellowshipTooltip.HideTooltip(forceNonAnimated: true);
            fellowshipTooltip.ShowTooltip(new(guild, false, fellowshipTooltip), row);
        }
    }
}
