namespace Tessary.Client.Engine.Ui.Dialogs.Windows;

/// <summary>
/// The content of one tab of a window. It is created anew whenever the tab is opened, so it must not hold data that has to last.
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

    /// <summary>Called after <see cref="SetupUI"/> with the data to show. May be called again with newer data.</summary>
    public virtual void SetData(object? param)
    {
    }

    /// <summary>Closes the window.</summary>
    [Callable]
    public virtual void Close() => ParentMediator?.Close();

    /// <summary>
    /// Called when the player clicks the X, presses Escape or taps outside the window. A content that asks a question can
    /// override this method, so that leaving counts as the answer "no".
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

    /// <summary>Shows the data. May be called again with newer data.</summary>
    protected abstract void UpdateUIWithData(T data);
}
