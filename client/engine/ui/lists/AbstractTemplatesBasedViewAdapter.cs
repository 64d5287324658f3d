namespace Tessary.Client.Engine.Ui.Lists;

/// <summary>Rows of several templates over a copy of the data. A row's view type is the place of its template.</summary>
public abstract class AbstractTemplatesBasedViewAdapter<TData, TView>(IReadOnlyList<Template> templates, IEnumerable<TData>? data)
    : AbstractViewAdapter where TView : class
{
    private readonly Vector2[] sizes = [.. templates.Select(template => template.Size)];

    protected IReadOnlyList<TData> Data { get; private set; } = [.. data ?? []];

    /// <summary>If there are as many items of the same view types as before, only fills the rows again.</summary>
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
    /// Tells the view which item it is about, so that a click that was meant for the last item does not reach the next. Override
    /// this if an item is known by something else than the object itself.
    /// </summary>
    protected virtual void TellTopic(Node view, TData data) => Topic.Set(view, data);

    protected virtual bool HasViewTypeChangedAtAnyPosition(IReadOnlyList<TData> newData, IReadOnlyList<TData> oldData) => false;

    /// <summary>A plain copy. Rows that need injection override this to use their container.</summary>
    protected virtual Node InstantiateObject(Template rowTemplate, int viewType) => rowTemplate.Instantiate();
}
