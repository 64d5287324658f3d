namespace Tessary.Client.Engine.Ui.Dialogs.Windows;

/// <summary>
/// What a window shows in one tab. It is built anew whenever the tab is loaded, so it must not hold state that has to last.
/// </summary>
public abstract class AbstractContent : SceneObjectWithSignalSubscriber
{
    public AbstractWindowMediator? ParentMediator { get; private set; }

    public int TabIndex { get; private set; }

    public virtual void SetupWithParent(int tabIndex, AbstractWindowMediator parent)
    {
        TabIndex = tabIndex;
        ParentMediator = parent;
        SetupUI();
    }

    /// <summary>
    /// Receives the data to show, after <see cref="SetupUI"/>: the window's parameter, or the loaded data in a window that loads
    /// its data. May be called again with newer data.
    /// </summary>
    public virtual void SetData(object? param)
    {
    }

    /// <summary>Closes the window.</summary>
    [Callable]
    public virtual void Close() => ParentMediator?.Close();

    /// <summary>
    /// The player leaves by the X, by Escape or by a tap outside the window. A question overrides this to cancel.
    /// </summary>
    public virtual void Leave() => ParentMediator?.Close();

    public void SetWindowTitle(string title) => ParentMediator?.SetWindowTitle(title);

    protected abstract void SetupUI();
}

/// <summary>A content that shows a <typeparamref name="T"/>.</summary>
public abstract class AbstractContent<T> : AbstractContent
{
    public sealed override void SetData(object? param) => UpdateUIWithData((T)param!);

    protected override void SetupUI()
    {
    }

    /// <summary>May be called again with newer data.</summary>
    protected abstract void UpdateUIWithData(T data);
}
