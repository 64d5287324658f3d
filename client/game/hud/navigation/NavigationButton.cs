using Tessary.Client.Game.Hud.Indicators;

namespace Tessary.Client.Game.Hud.Navigation;

/// <summary>
/// A button in the lower left corner. Subclasses decide to which groups of buttons it belongs. The templates are in
/// <c>templates/hud/navigation</c>.
/// </summary>
public abstract class NavigationButton : SceneObjectWithSignalSubscriber
{
    [Wired] private readonly IndicatorMediator indicator = null!;
    [Wired] private readonly Image buttonIcon = null!;
    [Wired] private readonly Button button = null!;

    private ButtonGroup currentButtonGroup;

    public event Action<NavigationButton>? OnVisibilityChanged;

    public void UpdateVisibility(ButtonGroup buttonGroup)
    {
        currentButtonGroup = buttonGroup;
        UpdateVisibility();
    }

    /// <summary>Shows the button if it belongs to the current group of buttons, and hides it otherwise.</summary>
    public void UpdateVisibility() => SetVisible(ShouldShowButton(currentButtonGroup));

    /// <summary>Has the same effect as a click. Does nothing while the button is disabled.</summary>
    public void Press()
    {
        if (button.IsInteractable)
            button.Click();
    }

    public void SetIndicator(IndicatorId indicatorId) => indicator.Init(indicatorId, IndicatorType.SYMBOL);

    /// <summary>Whether the button's badge is visible.</summary>
    public virtual bool HasIndicator() => indicator.IsShown();

    public void SetButtonImage(Sprite? sprite) => buttonIcon.Sprite = sprite;

    protected abstract void OnNavigationButtonClicked();

    protected abstract bool ShouldShowButton(ButtonGroup buttonGroup);

    protected override void OnStart() => button.Clicked += OnNavigationButtonClicked;

    private void SetVisible(bool visible)
    {
        if (Node.ActiveSelf == visible)
            return;
        Node.SetActive(visible);
        OnVisibilityChanged?.Invoke(this);
    }
}
