namespace Tessary.Client.Engine.Ui.Buttons;

/// <summary>The button beside a progress bar that offers to shorten the wait.</summary>
public sealed class ReduceTimeButton : Component
{
    [Wired] private readonly Node? sparklingBackground;
    [Wired] private readonly Button button = null!;

    public void Show(Action clickAction)
    {
        SetShown(true);
        button.Clicked += clickAction;
    }

    public void Hide() => SetShown(false);

    private void SetShown(bool shown)
    {
        button.RemoveAllListeners();
        button.Node.SetActive(shown);
        sparklingBackground?.SetActive(shown);
    }
}
