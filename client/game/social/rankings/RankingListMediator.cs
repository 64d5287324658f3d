/*
 * Loads and shows one ranking in a recycling list, with subclasses supplying its type, request and
 * row content. SetupUI asks for the player's own rank; the signal that answers it triggers
 * RequestRanking, so the request can include the ranks around the player. When the data has
 * arrived, the subclass has to call OnRankingUpdated, which hides the spinner, fills the list and
 * scrolls to the player.
 */
using Tessary.Client.Engine.Ui.Dialogs.Windows;
using Tessary.Client.Engine.Ui.Lists;

namespace Tessary.Client.Game.Social.Rankings;

/// <summary>
/// Shows a ranking, scrolled to the player's own row. The player's own rank is requested first, and then the list.
/// </summary>
public abstract class RankingListMediator<TRank, TView> : AbstractContent where TRank : IRanking where TView : class
{
    private const int CENTER_RANK_OFFSET = 3;

    [Wired] private readonly RecyclerScrollview list = null!;
    [Wired] private readonly List<Template> templates = null!;
    [Wired] private readonly BlockingSpinner spinner = null!;
    [Wired] private readonly Button? goToOwnButton;
    [Wired] private readonly Text? emptyText;

    [Inject] private readonly IRankingDataProvider<TRank> rankings = null!;
    [Inject] private readonly ICurrentRankDataProvider currentRanks = null!;
    [Inject] private readonly GetCurrentRankCommand getCurrentRank = null!;

    private RankingEntryScrollViewAdapter<TRank, TView> adapter = null!;

    /// <summary>
    /// This is the model's own list rather than a copy, so it changes with each reply and must not
    /// be modified here.
    /// </summary>
    protected SortedList<int, TRank> Ranking => rankings.GetRanking();

    protected override void SetupUI()
    {
        adapter = new(Container, templates, FillRow);
        list.SetAdapter(adapter);
        spinner.Show();
        getCurrentRank.Execute(GetRankingType());
    }

    protected override void OnStart() => goToOwnButton?.Clicked += GoToOwnListPosition;

    protected abstract RankingType GetRankingType();

    /// <summary>
    /// Has to lead to a call of OnRankingUpdated in the end, as the spinner stays visible until
    /// then.
    /// </summary>
    protected abstract void RequestRanking();

    protected abstract void FillRow(TView row, TRank ranking);

    /// <summary>
    /// May run once per range reply. With an own rank of 100, the list stays at the top until the
    /// entries around 100 are in.
    /// </summary>
    protected virtual void OnRankingUpdated()
    {
        spinner.Hide();
        emptyText?.Node.SetActive(Ranking.Count == 0);
        ShowRanking();
        // Has to come after ShowRanking, which resets the scroll position to 0.
        GoToOwnListPosition();
    }

    protected void ShowRanking() => ShowOnly(Ranking.Values);

    protected void ShowOnly(IEnumerable<TRank> found)
    {
        adapter.UpdateData(found);
        list.SetPosition(0);
    }

    /// <summary>
    /// The signal is shared by all rankings, so answers for other types are ignored.
    /// </summary>
    [Inject]
    private void Initialize(CurrentRankingUpdatedSignal currentRankUpdated) => Subscribe(currentRankUpdated, type =>
    {
        if (type == GetRankingType())
            RequestRanking();
    });

    /// <summary>
    /// The index is -1 when the player has no rank or the entry isn't loaded, which leads to the
    /// top of the list. With 50 entries and own rank 20, the index is 19 and the list starts at 16,
    /// leaving three rows above. From index 46 on, it goes to the end instead.
    /// </summary>
    private void GoToOwnListPosition()
    {
        var index = Ranking.IndexOfKey(currentRanks.GetCurrentPlayerRank(GetRankingType())?.Rank ?? 0);
        if (index >= 0 && index >= Ranking.Count - 1 - CENTER_RANK_OFFSET)
            list.SetToEnd();
        else
            list.SetPosition(Math.Max(index - CENTER_RANK_OFFSET, 0));
    }
}
