/*
 * Lists the top players, with the player's own rank and points shown separately and a search
 * beside the list. ShowOwn fills the own place from data that is already stored, while the rows
 * follow PlayerRankingsUpdatedSignal. A click on a row opens the shared context tooltip through a
 * command.
 */
using Tessary.Client.Core.Frame.Settings;
using Tessary.Client.Game.Social.Contexts;
using Tessary.Client.Game.Social.Players;
using Tessary.Client.Game.Social.Portraits;

namespace Tessary.Client.Game.Social.Rankings;

public sealed class PlayerRankingListMediator : RankingListMediator<PlayerRanking, PlayerRankingSlot>
{
    [Wired] private readonly NumberContainerView ownRank = null!, ownPoints = null!;
    [Wired] private readonly PlayerSearchMediator search = null!;
    [Wired] private readonly PlayerContextTooltip contextTooltip = null!;

    [Inject] private readonly IOwnPlayerModelDataProvider ownPlayer = null!;
    [Inject] private readonly IPortraitAssetProvider portraits = null!;
    [Inject] private readonly ISettings settings = null!;
    [Inject] private readonly RequestTopPlayerRankingsCommand requestRankings = null!;
    [Inject] private readonly OpenPlayerContextTooltipCommand openTooltip = null!;
    [Inject] private readonly ICurrentRankDataProvider currentRank = null!;

    protected override void SetupUI()
    {
        base.SetupUI();
        ShowOwn();
        // The search gets two callbacks from the base class, so it can change the list without
        // knowing this mediator.
        search.Setup(ShowOnly, ShowRanking);
    }

    protected override RankingType GetRankingType() => RankingType.Player;

    protected override void RequestRanking()
    {
        // Refreshes the own place from the stored data first, so it does not wait for the answer
        // to the request.
        ShowOwn();
        requestRankings.Execute();
    }

    protected override void FillRow(PlayerRankingSlot row, PlayerRanking ranking) => row.Setup(
        ranking.Player.Id == ownPlayer.Id, ranking, settings, portraits.GetPlayerPortrait(ranking.Player.Avatar),
        (clicked, node) => openTooltip.Execute(new(contextTooltip, clicked.GuildInfo, clicked.Player, node)));

    /// <summary>
    /// This signal does not run ShowOwn, which is called only from SetupUI and RequestRanking.
    /// </summary>
    [Inject]
    private void Initialize(PlayerRankingsUpdatedSignal updated) => Subscribe(updated, OnRankingUpdated);

    private void ShowOwn()
    {
        var own = currentRank.GetCurrentPlayerRank(RankingType.Player);
        // Rank and points come from the same source: both from the stored rank if there is one,
        // otherwise both from the player model.
        ownRank.SetNumber(own?.Rank ?? ownPlayer.Rank);
        ownPoints.SetNumber(own?.Points ?? ownPlayer.Points);
    }
}
