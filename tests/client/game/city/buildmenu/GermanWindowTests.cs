using Tessary.Client.Core.Accounts;
using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Engine.Ui.Dialogs.Windows;
using Tessary.Client.Game.Army;
using Tessary.Client.Game.Buildings.Configs;
using Tessary.Client.Game.Buildings.Production;
using Tessary.Client.Game.City.BuildMenu;
using Tessary.Client.Game.City.Grid;
using Tessary.Client.Game.Resources;
using Tessary.Client.Game.Shop.Premium;
using Tessary.Client.Game.Social.Players;
using Tessary.World;
using Tessary.World.Features;

namespace Tessary.Client.Tests.Game;

public sealed class GermanWindowTests() : WindowJourney(StartingWorld.AfterTutorial, Market.DE_MARKET)
{
    [Fact]
    public void No_text_of_the_menus_and_questions_is_cut_short()
    {
        Player.Until(() => Translation.Of("Cancel") == "Abbrechen");
        var workshop = Mayor.First(CityEntityType.WORKSHOP);
        DialogData[] windows =
        [
            new(DialogConstants.Building),
            new(DialogConstants.BuildExpansion, new GridPosition(10, 0)),
            new(DialogConstants.KnowledgepointsAdd),
            new(DialogConstants.SellBuilding, workshop),
            new(DialogConstants.SellConfirmation, workshop),
            new(DialogConstants.BuyWithPremiumConfirmation, new PremiumConfirmationParams(120, null, () => { })),
            new(DialogConstants.BoostedProductionWarningPopup, new BoostedGoodInfoPopupParameter(ResourceType.MARBLE)),
            new(DialogConstants.UnitInfoPopup, Mayor.Get<IUnitConfigDataProvider>().GetUnitConfigIterator().First()),
        ];
        List<string> cutShort = [];

        foreach (var window in windows)
        {
            Mayor.Get<OpenDialogCommand>().Execute(window, null);
            Player.See(window.Dialog);
            Look(window.Dialog.Name);
            foreach (var tab in All<DialogDefaultStyle>().Single().TabContainer?.GetAllInChildren<Button>().ToList() ?? [])
            {
                Click(tab);
                Click(
                    All<BuildingSlot>().MinBy(
                        slot => Math.Abs(slot.Node.WorldRect.Center.X - Mayor.Client.Stage.ScreenSize.X / 2))!);
                Look(Label(tab.Node, "label"));
            }
            Mayor.Get<CloseAllDialogsCommand>().Execute();
            Host.RunFor(1);
        }

        Assert.Empty(cutShort.Distinct());
        Assert.Empty(Mayor.Client.Problems);

        void Look(string name)
        {
            Photograph($"de-{name}");
            cutShort.AddRange(All<Text>().Where(text => text.TextLayout.IsShortened).Select(text => text.Text));
        }
    }

    /// <summary>A manufactory of level 15 has six products, so their cards are narrow.</summary>
    [Fact]
    public void Six_cards_side_by_side_still_say_how_many_buildings_start()
    {
        const string Manufactory = "G_Humans_Marble_15";
        var id = Mayor.First(CityEntityType.WORKSHOP).Id;
        Mayor.Client.World.Visit(Mayor.Get<IOwnPlayerModelDataProvider>().Id, turn =>
            turn.City.Put(turn.City.Get(id) with { BlueprintId = Manufactory, Activity = Activity.Idle, Option = 0, Due = 0 }));
        Player.Until(() => Mayor.Entities.Any(each => each.ConfigId == Manufactory));
        Select(Mayor.Entities.First(each => each.ConfigId == Manufactory), DialogConstants.CityEntityGoods);
        Mayor.Provide(1_000_000);

        var cards = All<ProductionCardSupplies>();
        cards.ForEach(card => card.SetUnifiedCount(12));
        Photograph("de-start-all");

        var labels = cards.ConvertAll(card => card.ProduceButton.GetInChildren<Text>()!);
        Assert.Equal(Enumerable.Repeat("Herstellen x12", 6), labels.Select(label => label.Text));
        Assert.DoesNotContain(labels, label => label.TextLayout.IsShortened);
    }
}
