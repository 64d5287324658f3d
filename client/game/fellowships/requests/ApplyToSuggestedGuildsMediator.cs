using Tessary.Client.Core.Frame.Settings;
using Tessary.Client.Engine.Ui.Buttons;
using Tessary.Client.Engine.Ui.Dialogs.Windows;
using Tessary.Client.Engine.Ui.Lists;
using Tessary.Client.Game.Social.Contexts;
using Tessary.Client.Game.Social.Rankings;

namespace Tessary.Client.Game.Fellowships.Requests;

/// <summary>Suggests fellowships that have room for new members, and lets the player search all fellowships.</summary>
public sealed class ApplyToSuggestedGuildsMediator : AbstractContent
{
    [Wired] private readonly RecyclerScrollview list = null!;
    [Wired] private readonly Template rowTemplate = null!;
    [Wired] private readonly ButtonComponent newChoicesButton = null!;
    [Wired] private readonly GuildSearchMediator search = null!;
    [Wired] private readonly FellowshipContextTooltip contextTooltip = null!;

    [Inject] private readonly IForeignGuildsModel foreignGuilds = null!;
    [Inject] private readonly ISettings settings = null!;
    [Inject] private readonly GetSuggestedGuildsCommand getSuggestedGuilds = null!;

    private ApplyToSuggestedGuildAdapter adapter = null!;

    protected override void SetupUI()
    {
        adapter = new(rowTemplate, foreignGuilds.SuggestedGuilds, settings, OnSlotClicked);
        list.SetAdapter(adapter);
        newChoicesButton.OverwriteOnClickListener(RequestNewChoices);
        search.Setup(ShowFromStart, () => ShowFromStart(foreignGuilds.SuggestedGuilds));
        if (!foreignGuilds.HasSuggestedGuilds)
            RequestNewChoices();
    }

    [Inject]
    private void Initialize(SuggestedGuildsChangedSignal suggestionsChanged) => Subscribe(suggestionsChanged, suggestions =>
    {
        if (!search.HasResult)
            adapter?.UpdateData(suggestions);
        newChoicesButton.ActivateButton();
    });

    private void ShowFromStart(IEnumerable<GuildRanking> guilds)
    {
        adapter.UpdateData(guilds);
        list.SetToStart();
    }

    private void RequestNewChoices()
    {
        newChoicesButton.DeactivateButton();
        search.Forget();
        adapter.UpdateData([]);
        getSuggestedGuilds.Execute();
    }

    private void OnSlotClicked(GuildRanking guild, Node row)
    {
        contextTooltip.HideTooltip(forceNonAnimated: true);
        contextTooltip.ShowTooltip(new(guild.GuildInfo, true, contextTooltip), row);
    }

    private sealed class ApplyToSuggestedGuildAdapter(
        Template template, IEnumerable<GuildRanking> guilds, ISettings settings, Action<GuildRanking, Node> onClick)
        : AbstractTemplateBasedViewAdapter<GuildRanking, GuildRankingSlot>(template, guilds)
    {
        protected override void SetViewData(GuildRankingSlot view, GuildRanking data) =>
            view.Setup(null, settings, data, onClick);
    }
}
