using Tessary.Client.Core.Frame.Settings;
using Tessary.Client.Engine.Ui.Buttons;
using Tessary.Client.Engine.Ui.Dialogs.Windows;
using Tessary.Client.Engine.Ui.Lists;
using Tessary.Client.Game.Fellowships.Banners;
using Tessary.Client.Game.Social.Contexts;
using Tessary.Client.Game.Social.Portraits;
using Tessary.Client.Game.Social.Rankings;

namespace Tessary.Client.Game.Fellowships.Requests;

/// <summary>Suggests players without a fellowship, and lets the player search all players.</summary>
public sealed class InviteSuggestedPlayersMediator : AbstractContent
{
    [Wired] private readonly GuildBannerMediator banner = null!;
    [Wired] private readonly Text memberCountText = null!;
    [Wired] private readonly string countDivider = "/";
    [Wired] private readonly ButtonComponent newChoicesButton = null!;
    [Wired] private readonly RecyclerScrollview list = null!;
    [Wired] private readonly Template rowTemplate = null!;
    [Wired] private readonly PlayerSearchMediator search = null!;
    [Wired] private readonly PlayerContextTooltip contextTooltip = null!;

    [Inject] private readonly IOwnGuildDataProvider ownGuild = null!;
    [Inject] private readonly ISettings settings = null!;
    [Inject] private readonly IPortraitAssetProvider portraits = null!;
    [Inject] private readonly GetSuggestedPlayersForGuildCommand getSuggestedPlayers = null!;
    [Inject] private readonly OpenPlayerContextTooltipCommand openTooltip = null!;

    private InvitePlayerViewAdapter adapter = null!;

    protected override void SetupUI()
    {
        adapter = new(rowTemplate, ownGuild, portraits, OnSlotClicked);
        list.SetAdapter(adapter);
        newChoicesButton.OverwriteOnClickListener(RequestNewChoices);
        search.Setup(ShowFromStart, () => ShowFromStart(ownGuild.GetSuggestedPlayers()));
        Refresh();
        if (!ownGuild.HasSuggestedPlayers())
            RequestNewChoices();
    }

    [Inject]
    private void Initialize(
        SuggestedPlayersUpdatedSignal suggestionsUpdated, OwnGuildChangedSignal guildChanged,
        MembershipRequestsUpdatedSignal requestsUpdated)
    {
        Subscribe(suggestionsUpdated, suggestions =>
        {
            if (!search.HasResult)
                adapter?.UpdateData(suggestions);
            newChoicesButton.ActivateButton();
        });
        Subscribe(guildChanged, Refresh);
        Subscribe(requestsUpdated, Refresh);
    }

    private void Refresh()
    {
        if (ownGuild.GetUsersGuild() is not { } guild || !ownGuild.HasPermission(GuildPermission.INVITE_PLAYERS))
        {
            Close();
            return;
        }

        memberCountText.Text = $"{guild.Members.Count}{countDivider}{OwnGuildModel.MAX_GUILD_MEMBER}";
        banner.SetGuildBanner(guild.Banner, settings);
        adapter?.NotifyDataSetChanged();
    }

    private void ShowFromStart(IEnumerable<PlayerRanking> players)
    {
        adapter.UpdateData(players);
        list.SetToStart();
    }

    private void RequestNewChoices()
    {
        if (!ownGuild.HasPermission(GuildPermission.INVITE_PLAYERS))
            return;
        newChoicesButton.DeactivateButton();
        search.Forget();
        adapter.UpdateData([]);
        getSuggestedPlayers.Execute();
    }

    private void OnSlotClicked(PlayerRanking ranking, Node row) =>
        openTooltip.Execute(new(contextTooltip, ranking.GuildInfo, ranking.Player, row));

    private sealed class InvitePlayerViewAdapter(
        Template template, IOwnGuildDataProvider ownGuild, IPortraitAssetProvider portraits,
        Action<PlayerRanking, Node> onClick)
        : AbstractTemplateBasedViewAdapter<PlayerRanking, InvitePlayerSlot>(template, ownGuild.GetSuggestedPlayers())
    {
        protected override void SetViewData(InvitePlayerSlot view, PlayerRanking data)
        {
            view.Setup(data, onClick, portraits.GetPlayerPortrait(data.Player.Avatar));
            view.ShowInvitation(ownGuild.GetUsersGuild()?.MembershipRequests
                .Exists(request => request.InvitedPlayer?.Id == data.Player.Id) == true);
        }
    }
}
