using Tessary.Client.Core.Communication.Requests;

namespace Tessary.Client.Engine.Ui.Dialogs.Popups;

/// <summary>
/// The texts of the common confirmation popup, and the actions of its buttons. Each action runs before the popup closes.
/// </summary>
public readonly record struct ConfirmationPopupParam(string Title, string Message)
{
    /// <summary>The text of the confirm button. If null, the button says "Ok".</summary>
    public string? ConfirmText { get; init; }

    public Action? OnConfirm { get; init; }

    /// <summary>The text of the cancel button. If null, the button says "Cancel".</summary>
    public string? CancelText { get; init; }

    /// <summary>
    /// Also runs when the player closes the popup with its X, Escape or a tap outside, unless <see cref="CanWait"/> is true.
    /// </summary>
    public Action? OnCancel { get; init; }

    /// <summary>Whether the player may close the popup without answering. If false, closing it counts as Cancel.</summary>
    public bool CanWait { get; init; }

    /// <summary>Makes the popup's content this much larger.</summary>
    public Vector2 ExtraSize { get; init; }

    public bool ShowCancel { get; init; } = true;

    public static ConfirmationPopupParam Create(string title, string message) => new(title, message);

    public ConfirmationPopupParam SetOnConfirm(string? confirmText, Action? onConfirm) =>
        this with { ConfirmText = confirmText, OnConfirm = RequestOwners.Current.BindToOwner(onConfirm) };

    public ConfirmationPopupParam SetOnCancel(string? cancelText, Action? onCancel) =>
        this with { CancelText = cancelText, OnCancel = onCancel };

    public ConfirmationPopupParam SetShowCancel(bool showCancel) => this with { ShowCancel = showCancel };

    public ConfirmationPopupParam SetExtraSize(float x, float y) => this with { ExtraSize = new Vector2(x, y) };
}
