namespace Tessary.Client.Engine.Ui.Lists;

/// <summary>
/// A list with one item in each row. A <typeparamref name="TView"/> on the root node of the row shows the item.
/// </summary>
public abstract class AbstractTemplateBasedViewAdapter<TData, TView>(Template template, IEnumerable<TData>? data)
    : TemplateRowsAdapter<TData>(template, data) where TView : class
{
    public override int GetItemCount() => Data.Count;

    public override void UpdateView(Node view, int itemIndex)
    {
        TellTopic(view, Data[itemIndex]);
        SetViewData(view.Require<TView>(), Data[itemIndex]);
    }

    protected abstract void SetViewData(TView view, TData data);

    /// <summary>
    /// Tells the row which item it shows now. Rows are reused, and a click that was meant for the previous item must not hit the
    /// new one. Override this method if something other than the object itself identifies an item, such as an id.
    /// </summary>
    protected virtual void TellTopic(Node view, TData data) => Topic.Set(view, data);
}
