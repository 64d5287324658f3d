namespace Tessary.Client.Game.Hud;

/// <summary>Switches the city to a mode, such as moving. While that mode is on, the button is lit and disabled.</summary>
public sealed class EditCityToggleButton : Component
{
    [Wired] private readonly Node indicator = null!;
    [Wired] private readonly Button button = null!;
    [Wired] private readonly Image image = null!;
    [Wired] private readonly Sprite onState = null!, offState = null!;

    public event Action OnClick
    {
        add => button.Clicked += value;
        remove => button.Clicked -= value;
    }

    public void SetState(bool isInMode)
    {
        indicator.SetActive(isInMode);
        image.Sprite = isInMode ? onState : offState;
        button.Interactable = !isInMode;
    }
}
