namespace Tessary.Client.Engine.Ui.Dialogs.Windows;

/// <summary>
/// A window that loads its data after opening. Its contents receive the loaded data instead of the window's parameter.
/// </summary>
public abstract class AbstractWindowLoadingMediator<TDataType> : AbstractWindowMediator where TDataType : class
{
    protected TDataType? Data { get; private set; }

    protected abstract void StartLoadingData();

    /// <summary>Must be called when the data has arrived. Does nothing if the window was closed in the meantime.</summary>
    protected void NotifyDataUpdated(TDataType data)
    {
        if (IsDestroyed)
            return;
        HideLoadingSpinner();
        Data = data;
        foreach (var (index, tab) in DialogComponent.Tabs.Index())
        {
            if (tab.Mediator is { } content)
                SetupContentData(index, content);
        }

        FitToContent();
    }

    protected override void LoadContent()
    {
        base.LoadContent();
        ShowLoadingSpinner();

        // If the server refuses the request, no data will come, so the window closes. The refusal shows a message of its own.
        Attempt(StartLoadingData, () =>
        {
            if (Data is null)
                Close();
        });
    }

    protected override void SetupContentData(int index, AbstractContent content)
    {
        if (Data is not null)
            content.SetData(Data);
    }
}
