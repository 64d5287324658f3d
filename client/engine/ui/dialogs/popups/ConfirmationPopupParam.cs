using Tessary.Client.Core.Communication.Requests;

namespace Tessary.Client.Engine.Ui.Dialogs.Popups;

/// <summary>What the common confirmation popup asks, and what its buttons do before it closes.</summary>
public readonly record struct ConfirmationPopupParam(string Title, string Message)
{
    /// <summary>"Ok" unless given.</summary>
    public string? ConfirmText { get; init; }

    public Action? OnConfirm { get; init; }

    /// <summary>"Cancel" unless given.</summary>
    public string? CancelText { get; init; }

    /// <summary>Also run when the player leaves the popup by its X or by Escape.</summary>
    public Action? OnCancel { get; init; }

    /// <summary>
    /// Whether the player may leave the popup by its X or by Escape without an answer, so that <see cref="OnCancel"/> does not
    /// run. Meant for questions whose cancel button gives something up for good. The caller has to ask again later.
    /// </summary>
    public bool CanWait { get; init; }

    /// <summary>Added to the size of the content.</summary>
    public Vector2 ExtraSize { get; init; }

    public bool ShowCancel { get; init; } = true;

    public static ConfirmationPopupParam Create(string title, string message) => new(title, message);

    /// <summary>
    /// Sets the confirm button. If the game asks during a purchase, the requests that the action sends belong to that purchase.
    /// </summary>
    public ConfirmationPopupParam SetOnConfirm(string? confirmText, Action? onConfirm) =>
        this with { ConfirmText = confirmText, OnConfirm = RequestOwners.Current.Keep(onConfirm) };

    public ConfirmationPopupParam SetOnCancel(string? cancelText, Action? onCancel) =>
        this with { CancelText = cancelText, OnCancel = onCancel };

    public ConfirmationPopupParam SetShowCancel(bool showCancel) => this with { ShowCancel = showCancel };

    public ConfirmationPopupParam SetExtraSize(float x, float y) => this with { ExtraSize = new Vector2(x, y) };
}
