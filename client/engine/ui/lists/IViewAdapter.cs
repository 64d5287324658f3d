namespace Tessary.Client.Engine.Ui.Lists;

/// <summary>
/// The items of a <see cref="RecyclerScrollview"/>. Sizes and view types are asked often and for any index: keep them cheap.
/// </summary>
public interface IViewAdapter
{
    int GetItemCount();

    /// <summary>Shows an item on a view that may have shown another before.</summary>
    void UpdateView(Node view, int itemIndex);

    /// <summary>A new view, which the list then owns and places.</summary>
    Node? CreateView(int viewType);

    int GetViewTypeAtPosition(int itemIndex);

    float GetWidthForViewAtPosition(int itemIndex);

    float GetHeightForViewAtPosition(int itemIndex);

    /// <inheritdoc cref="IDataSetChangeListener.OnDataSetInvalidated"/>
    void NotifyDataSetInvalidated();

    /// <inheritdoc cref="IDataSetChangeListener.OnDataSetChanged"/>
    void NotifyDataSetChanged();

    void NotifyItemChanged(int itemIndex);

    void RegisterDataSetChangeListener(IDataSetChangeListener listener);

    void UnregisterDataSetChangeListener(IDataSetChangeListener listener);
}
