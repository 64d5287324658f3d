namespace Tessary.Client.Engine.Ui.Lists;

/// <summary>A grid. Each row shows <c>itemCount</c> items, and the last row shows the remaining ones.</summary>
public abstract class AbstractTemplateBasedMultipleViewAdapter<TData, TView>(
    Template template, IEnumerable<TData>? data, int itemCount)
    : TemplateRowsAdapter<TData>(template, data) where TView : class
{
    private protected override bool ClearingInvalidates => true;

    public override int GetItemCount() => (Data.Count + itemCount - 1) / itemCount;

    public override void UpdateView(Node view, int itemIndex) =>
        SetViewData(view.Require<TView>(), [.. Data.Skip(itemIndex * itemCount).Take(itemCount)]);

    /// <summary>Shows the items of one row. The view may keep the list, because each call gets a new one.</summary>
    protected abstract void SetViewData(TView view, List<TData> data);
}
