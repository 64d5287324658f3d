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
    /// Tells the row which item it shows. When the item changes, the row ignores clicks for a moment. Override this method to
    /// identify the item by an id instead of the object itself.
    /// </summary>
    protected virtual void TellTopic(Node view, TData data) => Topic.Set(view, data);
}
