using Tessary.Client.Engine.Device;

namespace Tessary.Client.Game.Hud;

/// <summary>Escape in the city, with nothing left to go back from, asks whether to leave the game.</summary>
public sealed class LeaveCityController(
    IGameStateModelDataProvider gameState,
    Lazy<IGameStateMachine> machine,
    BackButtonPressedWithoutOpenDialogsSignal backPressed,
    ShowExitGamePromptCommand showExitPrompt) : QuorController
{
    protected override void SubscribeToBus() => Subscribe(backPressed, () =>
    {
        if (gameState.CurrentGameStateId == GameStateId.City && !machine.Value.IsInTransition())
            showExitPrompt.Execute();
    });
}
