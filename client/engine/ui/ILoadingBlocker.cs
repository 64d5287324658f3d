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
