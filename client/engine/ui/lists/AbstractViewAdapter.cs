namespace Tessary.Client.Engine.Ui.Lists;

/// <summary>
/// Provides the items of a <see cref="RecyclerScrollview"/>. The methods for sizes and view types are called often, so they must
/// be fast.
/// </summary>
public interface IViewAdapter
{
    int GetItemCount();

    /// <summary>Shows an item in a view. The view may have shown another item before.</summary>
    void UpdateView(Node view, int itemIndex);

    /// <summary>
    /// Creates a view for items of the given type. The list will position the view, and reuse it for other items.
    /// </summary>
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
    // The array is replaced and never modified, so that a listener can unregister while the listeners are being notified.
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
