/*
 * Shows the top players of the tournament, with the info panel beside them and a context tooltip
 * on each row. RequestRanking sends the request and shows what is already held; the updated signal
 * later passes new data to OnRankingUpdated. The seasonal event signals refresh only the
 * tournament part of the info panel.
 */
using Tessary.Client.Game.Events;
using Tessary.Client.Game.Social.Contexts;
using Tessary.Client.Game.Social.Players;
using Tessary.Client.Game.Social.Portraits;

namespace Tessary.Client.Game.Social.Rankings;

public sealed class TournamentRankingListMediator : RankingListMediator<TournamentRanking, TournamentRankingSlot>
{
    [Wired] private readonly TournamentRankingInfoPanel infoPanel = null!;
    [Wired] private readonly PlayerContextTooltip contextTooltip = null!;

    [Inject] private readonly IOwnPlayerModelDataProvider ownPlayer = null!;
    [Inject] private readonly IPortraitAssetProvider portraits = null!;
    [Inject] private readonly RequestTopTournamentRankingsCommand requestRankings = null!;
    [Inject] private readonly OpenPlayerContextTooltipCommand openTooltip = null!;

    protected override void SetupUI()
    {
        base.SetupUI();
        infoPanel.SetupTournamentInfoPanel();
    }

    protected override RankingType GetRankingType() => RankingType.Tournament;

    protected override void RequestRanking()
    {
        requestRankings.Execute();
        infoPanel.SetupRankingInfoPanel();
        // Shows the entries at hand without waiting for the updated signal.
        ShowRanking();
    }

    /// <summary>
    /// The own row is found by player id. The clicked row's node goes along to the tooltip command,
    /// together with the player and the fellowship, which may be null.
    /// </summary>
    protected override void FillRow(TournamentRankingSlot row, TournamentRanking ranking) => row.Setup(
        ranking.Player.Id == ownPlayer.Id, ranking, portraits.GetPlayerPortrait(ranking.Player.Avatar),
        (clicked, node) => openTooltip.Execute(new(contextTooltip, clicked.GuildInfo, clicked.Player, node)));

    [Inject]
    private void Initialize(
        TournamentRankingUpdatedSignal updated, SeasonalEventsUpdatedSignal eventsUpdated, SeasonalEventFinishedSignal finished)
    {
        Subscribe(updated, OnRankingUpdated);
        Subscribe(eventsUpdated, infoPanel.SetupTournamentInfoPanel);
        // The signal's argument is dropped because the panel reads the event state afresh.
        Subscribe(finished, _ => infoPanel.SetupTournamentInfoPanel());
    }
}
