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

public abstract class AbstractViewAdapter : IViewAdapter
{
    // Replaced, never changed, so that a listener may leave while it is notified.
    private IDataSetChangeListener[] listeners = [];

    public virtual void NotifyDataSetInvalidated() =>
        Array.ForEach(listeners, static listener => listener.OnDataSetInvalidated());

    public virtual void NotifyDataSetChanged() => Array.ForEach(listeners, static listener => listener.OnDataSetChanged());

    public virtual void NotifyItemChanged(int itemIndex)
    {
        foreach (var listener in listeners)
            listener.OnItemChanged(itemIndex);
    }

    public virtual void RegisterDataSetChangeListener(IDataSetChangeListener listener) =>
        listeners = [.. listeners.Union([listener])];

    public virtual void UnregisterDataSetChangeListener(IDataSetChangeListener listener) =>
        listeners = [.. listeners.Except([listener])];

    public abstract int GetItemCount();

    public abstract void UpdateView(Node view, int itemIndex);

    public abstract Node? CreateView(int viewType);

    public abstract int GetViewTypeAtPosition(int itemIndex);

    public abstract float GetWidthForViewAtPosition(int itemIndex);

    public abstract float GetHeightForViewAtPosition(int itemIndex);
}
