/*
 * Lets the player switch between moving and selling, or finish. A click only fires the signal that
 * asks for a mode. The buttons change when the mode update arrives and the base class refreshes,
 * which leads to Show.
 */
using Tessary.Client.Game.City.Modes;

namespace Tessary.Client.Game.Hud;

/// <summary>The buttons that are shown while the player moves or sells buildings.</summary>
public sealed class BottomRightHUDEditCityMediator : AbstractCityButtonsMediator
{
    [Wired] private readonly EditCityToggleButton sellModeButton = null!, moveModeButton = null!;
    [Wired] private readonly Button doneButton = null!;

    public override int ZOrdering => 3500;

    public override void Show()
    {
        // In MOVE_ENTITY, for example, the move button is lit and disabled, while the sell button
        // can be clicked.
        moveModeButton.SetState(CityMode == CityActionState.MOVE_ENTITY);
        sellModeButton.SetState(CityMode == CityActionState.SELL_ENTITY);
        base.Show();
    }

    /// <summary>
    /// The done button asks for DEFAULT, which makes this false and hides the buttons.
    /// </summary>
    protected override bool ShouldShowHud() =>
        GameState == GameStateId.City && (CityMode == CityActionState.MOVE_ENTITY || CityMode == CityActionState.SELL_ENTITY);

    [Inject]
    private void Initialize(CityChangeModeSignal.Trigger changeMode)
    {
        sellModeButton.OnClick += () => changeMode.Fire(CityActionState.SELL_ENTITY);
        moveModeButton.OnClick += () => changeMode.Fire(CityActionState.MOVE_ENTITY);
        doneButton.Clicked += () => changeMode.Fire(CityActionState.DEFAULT);
    }
}
