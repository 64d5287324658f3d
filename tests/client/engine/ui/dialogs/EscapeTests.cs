using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Engine.Ui.Lists;
using Tessary.Client.Game.Buildings.Production;
using Tessary.Client.Game.City.BuildMenu;
using Tessary.Client.Game.Events.Chests;
using Tessary.Client.Game.Inventory.Window;
using Tessary.Client.Game.Quests;
using Tessary.Client.Game.Research.Tree;
using Tessary.Client.Game.WorldMap.Map;
using Tessary.Client.Tests.Content;
using Tessary.Client.Tests.Game;
using Tessary.World;

namespace Tessary.Client.Tests.Engine.Ui.Dialogs;

public sealed class EscapeTests
{
    [Fact]
    public void Escape_also_leaves_windows_that_bring_a_close_button_of_their_own()
    {
        using var mayor = new Mayor(StartingWorld.Advanced);
        mayor.AwaitEvent();
        SampleAttribute.Prepare(mayor.Client);
        string[] names = ["SeasonPassQuestsOverview", "SeasonPassRewardsOverview", "Diplomacy", "DiplomacyLeavePopup",
            "TheaterZodiacReward"];
        foreach (var name in names)
        {
            var dialog = DialogConstants.GetDialogByName(name)!;
            var parameter = dialog.GetType().GenericTypeArguments is [var type]
                ? SampleAttribute.Make(type, name, mayor.Client) : null;
            SampleAttribute.Prepare(mayor.Client, name);
            mayor.Get<OpenDialogCommand>().Execute(new DialogData(dialog, parameter), null);
            mayor.Player.See(dialog);
            mayor.Client.Host.RunFor(1);

            mayor.Player.Press(Key.Escape);

            mayor.Player.Until(() => !mayor.Get<IDialogModelDataProvider>().HasOpenDialog(dialog));
        }
    }

    [Fact]
    public void Escape_leaves_an_open_tooltip_before_the_window_around_it()
    {
        using var mayor = new Mayor(StartingWorld.Advanced);
        mayor.AwaitEvent();
        mayor.Get<OpenDialogCommand>().Execute(DialogConstants.TheaterZodiacMain);
        mayor.Player.See(DialogConstants.TheaterZodiacMain);
        var tooltip = mayor.Client.Stage.Scenes.FindAll<EventChestTooltip>().First();
        tooltip.ShowTooltip();
        mayor.Client.Host.RunFor(1);

        mayor.Player.Press(Key.Escape);
        mayor.Player.Until(() => !tooltip.IsOpen);
        Assert.True(mayor.Get<IDialogModelDataProvider>().HasOpenDialog(DialogConstants.TheaterZodiacMain));

        mayor.Player.Press(Key.Escape);
        mayor.Player.Until(() => !mayor.Get<IDialogModelDataProvider>().HasOpenDialog(DialogConstants.TheaterZodiacMain));
    }

    [Fact]
    public void Escape_closes_what_lies_open_in_a_window_or_on_a_map_before_it_leaves_them()
    {
        using var mayor = new Mayor(StartingWorld.Advanced);
        mayor.CloseGreetings();
        var (player, host) = (mayor.Player, mayor.Client.Host);

        player.Click("buildButton");
        player.Click("front");
        host.RunFor(1);
        player.Click("loreButton");
        Expect<BuildingLore>("loreContainer", () => player.Window?.Dialog == DialogConstants.Building);

        player.Click("inventoryButton");
        player.Click("enterButton");
        Expect<DisenchantModeMediator>("disenchantModeContainer", () => player.Window?.Dialog == DialogConstants.Inventory);

        player.Open(DialogConstants.CityEntityAcademy, mayor.City.GetAcademy()!);
        player.See(DialogConstants.CityEntityAcademy);
        host.Click(mayor.Client.Find<BaseProductionSlotView>().ProductButton.Node);
        Expect<ProductionRowView>(
            "produceTooltipInputBlocker", () => player.Window?.Dialog == DialogConstants.CityEntityAcademy);

        player.Click("techTreeButton");
        player.Reach(GameStateId.TechTree);
        mayor.CloseGreetings();
        player.Click(mayor.Client.Stage.Scenes.FindAll<TechTreeTechnologyMediator>()
            .Select(technology => technology.Node.Name).First(player.CanUse));
        Expect<ResearchWindowMediator>("closeButton", () => mayor.Client.State == GameStateId.TechTree);
        player.Reach(GameStateId.City);
        mayor.CloseGreetings();

        player.Click("WorldMap");
        player.Reach(GameStateId.WorldMap);
        mayor.CloseGreetings();
        host.Click(mayor.Client.Stage.Scenes.FindAll<WorldMapInfoCityView>().Select(city => city.Node.Named("titleButton"))
            .Where(name => name.IsActiveInHierarchy)
            .MinBy(name => Vector2.Distance(PlaceOf(name), mayor.Client.Stage.ScreenSize / 2))!);
        Expect<WorldMapPlayerButtonsMediator>("visitButton", () => mayor.Client.State == GameStateId.WorldMap);
        player.Reach(GameStateId.City);

        void Expect<T>(string part, Func<bool> isThere) where T : Component
        {
            host.RunFor(1);
            Assert.True(IsOpen());
            player.Press(Key.Escape);
            host.RunFor(1);
            Assert.Equal((false, true), (IsOpen(), isThere()));
            player.Press(Key.Escape);
            player.Until(() => !isThere());
            mayor.CloseGreetings();

            bool IsOpen() => mayor.Client.Stage.Scenes.FindAll<T>().Exists(
                each => each.Node.Named(part) is { IsActiveInHierarchy: true } node
                    && new Rect(Vector2.Zero, mayor.Client.Stage.ScreenSize).Contains(PlaceOf(node)));
        }

        static Vector2 PlaceOf(Node node) => node.GetInParents<Canvas>()!.WorldToScreen(node.WorldRect.Center);
    }

    [Fact]
    public void Escape_closes_the_window_if_what_lies_open_in_it_was_scrolled_out_of_sight()
    {
        using var mayor = new Mayor(StartingWorld.Advanced);
        mayor.CloseGreetings();
        mayor.Player.Click("buildButton");
        mayor.Player.Click("loreButton");
        var description = mayor.Client.Stage.Scenes.FindAll<BuildingLore>()
            .Select(lore => lore.Node.Named("loreContainer")!).First(node => node.ActiveSelf);
        mayor.Client.Find<RecyclerScrollview>().SetPosition(1);
        mayor.Client.Host.RunFor(1);
        Assert.True(description.IsActiveInHierarchy);

        mayor.Player.Press(Key.Escape);

        mayor.Player.Until(() => mayor.Player.Window is null);
    }

    [Fact]
    public void Escape_leaves_a_quest_together_with_the_bubble_that_it_opened_by_itself()
    {
        using var mayor = new Mayor();
        mayor.AwaitNoWindow();
        var quest = mayor.Get<IQuestModelDataProvider>().GetQuests().First(quest => quest.IsOpenedForFirstTime);
        mayor.Player.Open(mayor.Get<IQuestDialogDataProvider>().GetQuestDialog(quest), quest);
        mayor.Player.Until(() => mayor.Client.Stage.Scenes.FindAll<QuestSpeechBubbleTooltip>().Any(bubble => bubble.IsOpen));

        mayor.Player.Press(Key.Escape);

        mayor.Player.Until(() => !mayor.Get<IDialogModelDataProvider>().HasOpenDialogs);
    }
}
