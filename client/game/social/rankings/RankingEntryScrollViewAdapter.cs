/*
 * Maps list positions to ranking entries and slips in one separator row once the list is too long
 * to be only the top with its direct neighbours. The count, the view type and the index shift in
 * UpdateView all depend on HasGap and have to stay consistent.
 */
using Tessary.Client.Engine.Ui.Lists;

namespace Tessary.Client.Game.Social.Rankings;

/// <summary>A list of the top ranks and, below a separator, of the ranks around the player's own rank.</summary>
public sealed class RankingEntryScrollViewAdapter<TData, TView>(
    Container container, IReadOnlyList<Template> templates, Action<TView, TData> fill)
    : AbstractTemplatesBasedViewAdapter<TData, TView>(templates, null) where TView : class
{
    /// <summary>
    /// An own rank of 50 adds ranks 51 and 52 to the top 50, giving 52 entries and no separator. An
    /// own rank of 100 gives 50 + 5 = 55 entries and a separator at position 50, after the fiftieth
    /// entry.
    /// </summary>
    private const int MAX_NON_SPLIT_LIST_ENTRIES = 52, SeparatorPosition = 50, USUAL_VIEW_TYPE = 0, SEPERATOR_VIEW_TYPE = 1;

    private bool HasGap => Data.Count > MAX_NON_SPLIT_LIST_ENTRIES;

    public override int GetItemCount() => Data.Count + (HasGap ? 1 : 0);

    public override int GetViewTypeAtPosition(int itemIndex) =>
        HasGap && itemIndex == SeparatorPosition ? SEPERATOR_VIEW_TYPE : USUAL_VIEW_TYPE;

    /// <summary>
    /// The separator has no data, so it is left as instantiated. Positions behind it are one ahead
    /// of the data: position 51 shows entry 50.
    /// </summary>
    public override void UpdateView(Node view, int itemIndex)
    {
        if (GetViewTypeAtPosition(itemIndex) == USUAL_VIEW_TYPE)
            base.UpdateView(view, HasGap && itemIndex > SeparatorPosition ? itemIndex - 1 : itemIndex);
    }

    protected override Node InstantiateObject(Template rowTemplate, int viewType) => container.Instantiate(rowTemplate, null);

    protected override void SetViewData(TView view, TData data) => fill(view, data);
}
