using Tessary.Client.Engine.Ui.Dialogs.Windows;

namespace Tessary.Client.Engine.Ui;

/// <summary>The one blocker of all input. It does not count: any <see cref="Hide"/> hides it for everybody.</summary>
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

    // Logging out ends the routines and requests that would have hidden it.
    [Inject]
    private void Initialize(LogoutSignal logout) => Subscribe(logout, Hide);
}
