namespace Tessary.Client.Engine.Ui.Dialogs;

public interface IDialogQueueModel
{
    bool HasDialogsInQueue { get; }

    /// <summary>False until the first city load of a login; requests wait until then.</summary>
    bool IsInitialized { get; }

    /// <summary>The window that the queue opened last, until it is cleared.</summary>
    OpenedDialogData? CurrentOpenDialog { get; }

    void Initialize();

    void Enqueue(DialogData request);

    /// <summary>The most preferred request that may open now; among equals the oldest.</summary>
    DialogData? Peek();

    /// <summary>Takes out what <see cref="Peek"/> shows.</summary>
    DialogData? Dequeue();

    void SetCurrentOpenDialog(OpenedDialogData window);

    void ClearCurrentOpenDialog();

    /// <summary>Drops all waiting requests.</summary>
    void Clear();
}
