/*
 * Takes one building of each type that the build menu offers through its whole life, in one
 * running city. The test picks the kinds and runs a Life for each, one after another, and a
 * building that is sold leaves the plot free for the next kind. Live fixes the order of the steps,
 * which share the building field and rely on the state the step before has left. Between the steps
 * the code waits, because the client's view and the world's own city are separate and must both
 * catch up.
 */
using Tessary.Client.Core.Accounts;
using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Game.Buildings.Configs;
using Tessary.Client.Game.Buildings.Entities;
using Tessary.Client.Game.Buildings.Production;
using Tessary.Client.Game.City;
using Tessary.Client.Game.City.BuildMenu;
using Tessary.Client.Game.City.Grid;
using Tessary.Client.Game.Resources;
using Tessary.Client.Game.Social.Players;
using Tessary.World.Features;
using Tessary.World.Game;

namespace Tessary.Client.Tests.Game;

/// <summary>
/// The life of each kind of building that the advanced city can have, from its card in the build menu to its sale.
/// </summary>
public sealed class EveryBuildingTests
{
    // Free ground beside a trail of the advanced city.
    private static readonly GridPosition Plot = new(25, 41);

    /// <summary>
    /// The order matters: where a type turns up in several categories, the first card found stands
    /// for it.
    /// </summary>
    private static readonly CityEntityCategory[] Categories =
    [
        CityEntityCategory.Basics, CityEntityCategory.Military, CityEntityCategory.Manufactories, CityEntityCategory.Wealth,
        CityEntityCategory.Races, CityEntityCategory.AncientWonders,
    ];

    [Theory]
    [InlineData("en")]
    [InlineData("de")]
    public void Every_kind_of_building_is_built_visited_put_to_work_upgraded_and_sold(string language)
    {
        // A null market leaves the choice to the default, which serves the "en" case.
        using var visit = new Visit(market: language == "de" ? Market.DE_MARKET : null);
        var mayor = visit.Mayor;
        mayor.CloseGreetings();
        // A card counts if it bears a checkmark or has a button that can be pressed. Streets are
        // left out, and DistinctBy keeps the first config of each type.
        var kinds = Categories.SelectMany(mayor.Get<IBuildingSlotConfigDataProvider>().GetSlotConfigsForCategory)
            .Where(card => card.ShouldShowCheckmark || card.ButtonConfig is { ShouldActivateButton: true })
            .Select(card => card.CityEntityConfig).Where(config => config.Type != CityEntityType.STREET)
            .DistinctBy(config => config.Type).ToList();
        // Without this check an empty or very short list of kinds would let the loop pass while
        // testing next to nothing.
        Assert.True(kinds.Count > 10);

        foreach (var kind in kinds)
        {
            new Life(visit, kind).Live();
            // The problems are checked after each kind, so that the message names the building
            // that caused them.
            Assert.True(mayor.Client.Problems.Count == 0, $"{kind.Id}: {string.Join('\n', mayor.Client.Problems)}");
        }
    }

    private sealed class Life(Visit visit, ICityEntityConfig config)
    {
        private readonly Mayor mayor = visit.Mayor;
        /// <summary>
        /// Live sets this before it calls any step, and the steps use it without a null check.
        /// </summary>
        private ICityEntity building = null!;

        public void Live()
        {
            mayor.Provide(1_000_000);
            // Of some there can be only one, which stands already.
            building = mayor.City.IsMaximumAmountReachedForEntityConfig(config, mayor.City.GetEntityAmount(config))
                ? mayor.Entities.First(entity => entity.CityEntityConfig.BaseEntityName == config.BaseEntityName)
                : mayor.Place(config.Id, Plot.X, Plot.Y);
            mayor.AwaitAnswers();
            Assert.Contains(building, mayor.Entities);
            // This look comes before Finish and can show the building site; the one after Finish
            // shows the completed building.
            LookAround();
            Finish();
            LookAround();
            PutToWork();
            Upgrade();
            Sell();
        }

        private void LookAround()
        {
            visit.Open(building);
            // Tabs returns a new array and is read once, so clicking through the tabs cannot
            // disturb the loop.
            foreach (var tab in visit.Tabs)
                visit.ClickTab(tab);
            visit.Close();
        }

        private void PutToWork()
        {
            // A building that is not idle, or has no products, is passed over without an error.
            if (building.State != CityEntityState.IDLE || building.CityEntityConfig.Production is not { Products.Count: > 0 })
                return;
            visit.Open(building);
            // Queued producers need a product picked from a slot before the start button; the
            // others start at once from their first card, which is number 0.
            if (building.IsQueuedProducer())
            {
                visit.Player.Until(() => mayor.Client.Stage.Scenes.FindAll<BaseProductionSlotView>().Any());
                mayor.Client.Host.Click(mayor.Client.Find<BaseProductionSlotView>().ProductButton.Node);
                visit.Player.Click("produceButton");
            }
            else
                visit.Player.Click("Produce0");
            visit.Player.Until(building.IsProducing);
            mayor.AwaitAnswers();
            LookAround();
        }

        private void Upgrade()
        {
            mayor.Provide(1_000_000);
            visit.Open(building);
            // A wonder asks for runes first.
            if (!visit.Tabs.Contains("Upgrade") || building.Type == CityEntityType.ANCIENT_WONDER)
            {
                visit.Close();
                return;
            }

            // The level is read before the click, since the checks below compare with it.
            var level = building.ActiveLevel();
            visit.ClickTab("Upgrade");
            visit.Player.Click("upgradeButton");
            // An upgrade may take time or be over at once, so either the upgrading state or a
            // higher level ends the wait.
            Answer(() => building.IsInConstructionOrUpgrading() || building.ActiveLevel() > level);
            mayor.AwaitAnswers();
            LookAround();
            Finish();
            Assert.Equal(level + 1, building.ActiveLevel());
        }

        private void Sell()
        {
            // A building that cannot be sold stays in the city when its life ends here.
            if (!building.CityEntityConfig.IsResaleable)
                return;
            mayor.Provide(0);
            visit.Player.Open(DialogConstants.SellBuilding, building);
            visit.Player.See(DialogConstants.SellBuilding);
            visit.Player.Click("confirmButton");
            Answer(() => !mayor.Entities.Contains(building));
            // Its refund must not come on top of what is provided next.
            visit.Player.Until(() => !InWorld(turn => turn.City.Buildings.Any(each => each.Id == building.Id)));
        }

        // Some steps ask first, depending on what would be lost.
        private void Answer(Func<bool> isDone) => visit.Player.Until(() =>
        {
            // Until runs this block repeatedly. isDone is asked again before each name, so that no
            // button is clicked once the step has succeeded, and a window must be modal and at
            // rest before it is answered.
            foreach (var yes in (string[])["accept", "acceptButton", "confirmButton", "sellButton"])
            {
                if (!isDone() && visit.Player.Window is { Dialog.IsModal: true, FinishedAnimating: true }
                    && visit.Player.CanUse(yes))
                    visit.Player.Click(yes);
            }

            return isDone();
        });

        private void Finish()
        {
            // Only a building under work needs the command, but the wait below runs in either case
            // and passes at once for a finished one.
            if (building.IsInConstructionOrUpgrading())
                mayor.Get<CityMapInstantFinishBuildingCommand>().Execute(building, mayor.Has(ResourceType.PREMIUM));
            visit.Player.Until(() => !building.IsInConstructionOrUpgrading());
            mayor.AwaitAnswers();
        }

        /// <summary>
        /// Visit hands back no value, so the callback stores it in a local variable. This relies on
        /// the callback having run by the time Visit returns.
        /// </summary>
        private T InWorld<T>(Func<Turn, T> act)
        {
            var result = default(T)!;
            mayor.Client.World.Visit(mayor.Get<IOwnPlayerModelDataProvider>().Id, turn => result = act(turn));
            return result;
        }
    }
}
