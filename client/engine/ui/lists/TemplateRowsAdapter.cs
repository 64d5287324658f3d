namespace Tessary.Client.Engine.Ui.Lists;

/// <summary>A list whose rows are all copies of one template and have the size of that template.</summary>
public abstract class TemplateRowsAdapter<TData> : AbstractViewAdapter
{
    private readonly Template template;
    private readonly Vector2 itemSize;

    private protected TemplateRowsAdapter(Template template, IEnumerable<TData>? data) =>
        (this.template, itemSize, Data) = (template, template.Size, [.. data ?? []]);

    protected IReadOnlyList<TData> Data { get; private set; }

    private protected virtual bool ClearingInvalidates => false;

    /// <summary>Replaces the data. If the number of items stays the same, the rows are kept and only filled again.</summary>
    public void UpdateData(IEnumerable<TData>? newData)
    {
        var before = Data.Count;
        Data = [.. newData ?? []];
        if (Data.Count == before && (newData is not null || !ClearingInvalidates))
            NotifyDataSetChanged();
        else
            NotifyDataSetInvalidated();
    }

    public override Node CreateView(int viewType)
    {
        var view = InstantiateObject(template, viewType);
        view.LocalScale = Vector2.One;
        view.SetActive(true);
        return view;
    }

    public override int GetViewTypeAtPosition(int itemIndex) => 0;

    public override float GetWidthForViewAtPosition(int itemIndex) => itemSize.X;

    public override float GetHeightForViewAtPosition(int itemIndex) => itemSize.Y;

    /// <summary>
    /// Copies the template without injecting dependencies. Adapters whose rows need injection override this method.
    /// </summary>
    protected virtual Node InstantiateObject(Template rowTemplate, int viewType) => rowTemplate.Instantiate();
}
