/*
 * Fills a confirmation popup from its parameter and runs the matching callback when the player
 * answers or leaves. UpdateUIWithData keeps the data in shown, where Leave, OnConfirm and Cancel
 * later find the callbacks. Each of these three paths ends in Close.
 */
using Tessary.Client.Engine.Ui.Buttons;
using Tessary.Client.Engine.Ui.Dialogs.Windows;

namespace Tessary.Client.Engine.Ui.Dialogs.Popups;

/// <summary>A message with up to two buttons.</summary>
public class ConfirmationContent : AbstractContent<ConfirmationPopupParam>
{
    [Wired] private readonly Text text = null!;
    [Wired] private readonly ButtonComponent? accept, cancel;

    /// <summary>
    /// Starts as default, so the first update subtracts an ExtraSize of zero.
    /// </summary>
    private ConfirmationPopupParam shown;

    public override void Leave()
    {
        // With CanWait the question stays unanswered, so neither callback runs.
        if (shown.CanWait)
            Close();
        else
            Cancel();
    }

    protected override void UpdateUIWithData(ConfirmationPopupParam data)
    {
        text.Text = data.Message;
        accept?.SetText(string.IsNullOrEmpty(data.ConfirmText) ? this._("Ok") : data.ConfirmText);
        cancel?.SetText(string.IsNullOrEmpty(data.CancelText) ? this._("Cancel") : data.CancelText);
        accept?.OverwriteOnClickListener(OnConfirm);
        cancel?.OverwriteOnClickListener(Cancel);
        cancel?.Node.SetActive(data.ShowCancel);

        // Enter confirms a notice, which has one button, but never answers a question.
        Node.Get<KeyboardForm>()?.Enabled = !data.ShowCancel;
        // Adds just the change since the last update, so updates do not pile up: heights of 40, 40
        // and 10 add 40, 0 and -30. This needs the old value, so shown is replaced last.
        Node.SizeDelta += data.ExtraSize - shown.ExtraSize;
        if (Node.Get<LayoutGroup>() is { } layout)
            layout.Padding = layout.Padding with { Top = layout.Padding.Top + data.ExtraSize.Y - shown.ExtraSize.Y };
        shown = data;
    }

    protected virtual void OnConfirm()
    {
        shown.OnConfirm?.Invoke();
        Close();
    }

    private void Cancel()
    {
        shown.OnCancel?.Invoke();
        Close();
    }
}
