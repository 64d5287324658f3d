using Tessary.Client.Game.Buildings.Entities;
using Tessary.Client.Game.City;
using Tessary.Client.Game.Hud.Navigation;
using Tessary.Client.Tests.Engine.Ui;

namespace Tessary.Client.Tests.Game;

public sealed class ExpandableButtonContainerTests : WidgetTest
{
    [Fact]
    public void The_row_opens_for_its_hidden_buttons_and_closes_for_a_selected_building()
    {
        var row = RowIn(GameStateId.City);
        var (buttons, badge) = (Named(row.Node, "buttonContainer"), Named(row.Node, "indicatorView"));
        var expanded = 0;
        Container.Resolve<BottomLeftMenuExpandedSignal>().Listen(() => expanded++);
        Assert.Equal((230, true), (buttons.Size.X, badge.ActiveSelf));

        Host.Click(Named(row.Node, "expandButton"));
        Host.RunFor(0.6);
        Assert.Equal((342, false, 1), (buttons.Size.X, badge.ActiveSelf, expanded));

        Container.Resolve<CityEntitySelectedSignal.Trigger>().Fire(Actor.Of<ICityEntity>().As<ICityEntity>());
        Host.RunFor(0.6);
        Assert.Equal(230, buttons.Size.X);
    }

    [Fact]
    public void On_the_world_map_it_shows_them_all()
    {
        var row = RowIn(GameStateId.WorldMap);

        Assert.Equal((342, false), (Named(row.Node, "buttonContainer").Size.X, Named(row.Node, "expandButton").ActiveSelf));
    }

    private ExpandableButtonContainer RowIn(GameStateId state)
    {
        Actor.Bind<IGameStateModelDataProvider>(Container).Answer("CurrentGameStateId", state);
        return Show<ExpandableButtonContainer>("""
            <Use template="Widgets/ExpandableRow">
              <Node size="100 100" /><Node size="100 100" active="false" /><Node size="100 100" />
              <Use template="Hud/NavigationButton" with="ButtonWithNews" size="100 100" />
            </Use>
            """);
    }

    private sealed class ButtonWithNews : NavigationButton
    {
        public override bool HasIndicator() => true;

        protected override void OnNavigationButtonClicked()
        {
        }

        protected override bool ShouldShowButton(ButtonGroup buttonGroup) => true;
    }
}
