using Tessary.Client.Engine.Ui.Dialogs.Windows;

namespace Tessary.Client.Engine.Ui;

/// <summary>
/// Blocks all input. A single call of <see cref="Hide"/> ends this, no matter how often <see cref="Show"/> was called.
/// </summary>
public interface ILoadingBlocker
{
    /// <summary>Blocks input immediately, but the blocker becomes visible only if the wait is long.</summary>
    void Show();

    void ShowImmediate();

    void Hide();

    bool IsShown();
}

/// <inheritdoc cref="ILoadingBlocker"/>
public sealed class LoadingBlocker : SceneObjectWithSignalSubscriber, ILoadingBlocker
{
    [Wired] private readonly BlockingSpinner mainBlocker = null!;

    public void Show() => mainBlocker.Show();

    public void ShowImmediate() => mainBlocker.ShowImmediate();

    public void Hide() => mainBlocker.Hide();

    public bool IsShown() => mainBlocker.IsShown();

    protected override void OnWake() => Hide();

    // Hides the blocker on logout, because the logout ends the routines and requests that would have hidden the blocker.
    [Inject]
    private void Initialize(LogoutSignal logout) => Subscribe(logout, Hide);
}
