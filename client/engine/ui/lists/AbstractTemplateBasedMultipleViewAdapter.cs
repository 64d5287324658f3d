namespace Tessary.Client.Engine.Ui.Lists;

/// <summary>A grid: that many items to a row, and in the last row what is left.</summary>
public abstract class AbstractTemplateBasedMultipleViewAdapter<TData, TView>(
    Template template, IEnumerable<TData>? data, int itemCount)
    : TemplateRowsAdapter<TData>(template, data) where TView : class
{
    private protected override bool ClearingInvalidates => true;

    public override int GetItemCount() => (Data.Count + itemCount - 1) / itemCount;

    public override void UpdateView(Node view, int itemIndex) =>
        SetViewData(view.Require<TView>(), [.. Data.Skip(itemIndex * itemCount).Take(itemCount)]);

    /// <summary>The view may keep the list.</summary>
    protected abstract void SetViewData(TView view, List<TData> data);
}
