using Tessary.Client.Engine.Ui.Dialogs.Windows;

namespace Tessary.Client.Engine.Ui;

/// <summary>Blocks all input. Calls are not counted: one <see cref="Hide"/> ends the blocking for everybody.</summary>
public interface ILoadingBlocker
{
    /// <summary>Blocks at once, and fades in only if the wait lasts.</summary>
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

    // Hides the blocker on logout, because that ends the routines and requests that would have hidden it.
    [Inject]
    private void Initialize(LogoutSignal logout) => Subscribe(logout, Hide);
}
