namespace Tessary.Client.Engine.Ui.Lists;

/// <summary>One item to a row, shown by the <typeparamref name="TView"/> on the row's root.</summary>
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
    /// Tells the view which item it is about, so that a click that was meant for the last item does not reach the next. Override
    /// this if an item is known by something else than the object itself.
    /// </summary>
    protected virtual void TellTopic(Node view, TData data) => Topic.Set(view, data);
}
