namespace Tessary.Client.Engine.Ui.Lists;

/// <summary>A list whose rows are copies of several templates. The view type of a row is the index of its template.</summary>
public abstract class AbstractTemplatesBasedViewAdapter<TData, TView>(IReadOnlyList<Template> templates, IEnumerable<TData>? data)
    : AbstractViewAdapter where TView : class
{
    private readonly Vector2[] sizes = [.. templates.Select(template => template.Size)];

    protected IReadOnlyList<TData> Data { get; private set; } = [.. data ?? []];

    /// <summary>
    /// Replaces the data. If the number of items and their view types stay the same, the rows are kept and only filled again.
    /// </summary>
    public void UpdateData(IEnumerable<TData> newData)
    {
        var old = Data;
        Data = [.. newData];
        if (old.Count != Data.Count || HasViewTypeChangedAtAnyPosition(Data, old))
            NotifyDataSetInvalidated();
        else
            NotifyDataSetChanged();
    }

    public override int GetItemCount() => Data.Count;

    public override Node CreateView(int viewType)
    {
        var view = InstantiateObject(templates[viewType], viewType);
        view.LocalScale = Vector2.One;
        view.SetActive(true);
        return view;
    }

    public override void UpdateView(Node view, int itemIndex)
    {
        TellTopic(view, Data[itemIndex]);
        SetViewData(view.Require<TView>(), Data[itemIndex]);
    }

    public override float GetWidthForViewAtPosition(int itemIndex) => sizes[GetViewTypeAtPosition(itemIndex)].X;

    public override float GetHeightForViewAtPosition(int itemIndex) => sizes[GetViewTypeAtPosition(itemIndex)].Y;

    protected abstract void SetViewData(TView view, TData data);

    /// <summary>
    /// Tells the row which item it shows. When the item changes, the row ignores clicks for a moment. Override this method to
    /// identify the item by an id instead of the object itself.
    /// </summary>
    protected virtual void TellTopic(Node view, TData data) => Topic.Set(view, data);

    protected virtual bool HasViewTypeChangedAtAnyPosition(IReadOnlyList<TData> newData, IReadOnlyList<TData> oldData) => false;

    /// <summary>
    /// Copies the template without injecting dependencies. Adapters whose rows need injection override this method.
    /// </summary>
    protected virtual Node InstantiateObject(Template rowTemplate, int viewType) => rowTemplate.Instantiate();
}
