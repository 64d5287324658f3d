using Tessary.Client.Engine.Device;
using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Game.City.Modes;
using Tessary.Client.Game.City.Views.Flat;
using Tessary.Client.Game.Hud.Navigation;

namespace Tessary.Client.Tests.Game;

public sealed class NavigationRowTests : HudTest
{
    private readonly List<string> calls = [];
    private GameStateId state = GameStateId.City;
    private CityActionState mode = CityActionState.DEFAULT;
    private bool isInTransition;

    private string Row => string.Join(' ', Client.Stage.Scenes.FindAll<NavigationButton>()
        .Where(button => button is BackButton or ExitModeNavigationButton or FlatViewMoveModeButton)
        .Select(button => button.Node.Name));

    [Fact]
    public void Each_place_and_mode_has_its_buttons_and_a_feature_adds_its_own_as_a_file()
    {
        Start();
        Assert.Equal("exitModeButton FlatView", In(CityActionState.MOVE_ENTITY));
        Assert.Equal("exitModeButton", In(CityActionState.EXPANSION));
        Assert.Equal("FlatView", In(CityActionState.PLACE_STREET));
        Assert.Equal("", In(CityActionState.HIDDEN));
        Assert.Equal("", In(CityActionState.AUTO_COLLECT));
        Assert.Equal("backToCityButton", Reach(GameStateId.WorldMap));

        Client.Get<DialogOpenedSignal.Trigger>().Fire(new OpenedDialogData(new DialogData(DialogConstants.Inventory)));
        Assert.Equal("", Row);
        Client.Get<AllDialogClosedSignal.Trigger>().Fire();
        Assert.Equal("backToCityButton", Row);
        Assert.Equal("", Reach(GameStateId.Login));
        Assert.Empty(Client.Problems);
        Assert.Equal("", Reach(GameStateId.AdminLogin));
        Assert.Equal(["UnknownButtonGroupForGameState"], Client.Tracker.Errors.Select(error => error.Name));
    }

    [Fact]
    public void Escape_presses_the_way_back_and_asks_to_leave_only_in_the_idle_city()
    {
        Start();
        Assert.Equal(["leave"], Pressing());
        isInTransition = true;
        Assert.Empty(Pressing());
        isInTransition = false;

        In(CityActionState.EXPANSION);
        Assert.Equal(["DEFAULT"], Pressing());
        In(CityActionState.PLACE_STREET);
        Assert.Empty(Pressing());
        Reach(GameStateId.WorldMap);
        Assert.Equal(["AUTO_COLLECT"], Pressing());
    }

    [Fact]
    public void The_flat_view_button_says_what_a_click_will_do()
    {
        Start();
        In(CityActionState.MOVE_ENTITY);
        var button = Client.Find<FlatViewMoveModeButton>().Node;
        Assert.Equal("Hide Buildings", button.Read());

        Client.Host.Click(button);

        Assert.Equal(("Show Buildings", false), (button.Read(), Client.Get<ICityDisplayModelDataProvider>().IsInFullView()));
    }

    private void Start()
    {
        Play<IGameStateModelDataProvider>().Answer("CurrentGameStateId", _ => state);
        Play<ICityActionStateDataProvider>().Answer("CurrentState", _ => mode);
        Play<IGameStateMachine>().Answer("IsInTransition", _ => isInTransition);
        Client.Content.With("templates/hud/navigation/Sample.xml", """
            <Template order="-1" based-on="Hud/NavigationButton"><BackButton name="backToCityButton" /></Template>
            """).With("settings/configurationobjects/TopHudMapping.xml", "<TopHudMapping />");
        Client.Get<CityChangeModeSignal>().Listen((next, _, _) => calls.Add(next.ToString()));
        Client.Get<DialogOpenedSignal>().Listen(_ => calls.Add("leave"));
        new Node().Add<CoroutineService>().StartCoroutine(SceneLoadUtil.LoadSceneAdditiveAsync("Bottom_left_HUD"));
        Client.Host.RunFrames(3);
    }

    private string In(CityActionState next)
    {
        Client.Get<CityModeUpdatedSignal.Trigger>().Fire(mode = next);
        Client.Host.RunFrames(1);
        return Row;
    }

    private string Reach(GameStateId next)
    {
        Client.Get<GameStateChangedSignal.Trigger>().Fire(state = next);
        Client.Host.RunFrames(1);
        return Row;
    }

    private List<string> Pressing()
    {
        calls.Clear();
        Client.Get<BackButtonPressedWithoutOpenDialogsSignal.Trigger>().Fire();
        return calls;
    }

    private sealed class BackButton : NavigationButton
    {
        [Inject] private readonly CityChangeModeSignal.Trigger changeMode = null!;

        protected override void OnNavigationButtonClicked() => changeMode.Fire(CityActionState.AUTO_COLLECT);

        protected override bool ShouldShowButton(ButtonGroup buttonGroup) => buttonGroup == ButtonGroup.WorldMap;
    }
}
