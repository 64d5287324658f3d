using Tessary.Client.Core.Communication;

namespace Tessary.Client.Engine.Ui.Dialogs.Windows;

/// <summary>A window that fetches its data after opening; its contents get that data instead of the window's parameter.</summary>
public abstract class AbstractWindowLoadingMediator<TDataType> : AbstractWindowMediator where TDataType : class
{
    protected TDataType? Data { get; private set; }

    /// <param name="answered">
    /// Goes with the request for the data. If that ends without any, the window closes: a refusal has a message of its own.
    /// </param>
    protected abstract void StartLoadingData(IRequestCallback answered);

    /// <summary>To be called when the data has arrived; too late for a closed window, it does nothing.</summary>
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
        StartLoadingData(new BaseRequestCallback(CloseIfEmpty, _ => CloseIfEmpty()));
    }

    protected override void SetupContentData(int index, AbstractContent content)
    {
        if (Data is not null)
            content.SetData(Data);
    }

    private void CloseIfEmpty()
    {
        if (Data is null && !IsDestroyed)
            Close();
    }
}
