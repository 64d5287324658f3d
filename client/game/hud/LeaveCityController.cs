using Tessary.Client.Engine.Device;
using Tessary.Client.Game.City.Modes;

namespace Tessary.Client.Game.Hud;

/// <summary>Escape in the city, with nothing left to go back from, asks whether to leave the game.</summary>
public sealed class LeaveCityController(
    IGameStateModelDataProvider gameState,
    Lazy<IGameStateMachine> machine,
    ICityActionStateDataProvider cityMode,
    BackButtonPressedWithoutOpenDialogsSignal backPressed,
    CityModeUpdatedSignal modeUpdated,
    ShowExitGamePromptCommand showExitPrompt) : QuorController
{
    // The press that ends a mode may get here only after it has done so.
    private int frameOfLastModeChange = -1;

    protected override void SubscribeToBus()
    {
        Subscribe(modeUpdated, _ => frameOfLastModeChange = Stage.Current.Time.Frame);
        Subscribe(backPressed, OnBackPressed);
    }

    private void OnBackPressed()
    {
        if (gameState.CurrentGameStateId == GameStateId.City && !machine.Value.IsInTransition()
            && cityMode.CurrentState == CityActionState.DEFAULT && frameOfLastModeChange != Stage.Current.Time.Frame)
            showExitPrompt.Execute();
    }
}
