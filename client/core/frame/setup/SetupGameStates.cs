using Tessary.Client.Core.Frame.GameStates.City;
using Tessary.Client.Core.Frame.GameStates.Login;
using Tessary.Client.Core.Frame.GameStates.Modules;
using Tessary.Client.Core.Frame.GameStates.Startup;

namespace Tessary.Client.Core.Frame.Setup;

public sealed class SetupGameStates(IGameStateMachine gameStateMachine, Container container) : IStartupSetup
{
    public void Setup()
    {
        Register<StartupGameState>();
        Register<CityGameState>();
        Register<FellowshipAdventureGameState>();
        Register<AdminLoginGameState>();
        Register<AutomaticLoginGameState>();
        Register<LoginGameState>();
        Register<DownloadGameState>();
        Register<WorldMapGameState>();
        Register<TechTreeGameState>();
        Register<RaceSelectionGameState>();
        Register<VisitingGameState>();
        Register<SpireGameState>();
    }

    private void Register<TState>() where TState : GameState => gameStateMachine.RegisterGameState(container.Create<TState>());
}
