using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Game.City.Modes;
using Tessary.Client.Game.Fellowships;
using Tessary.Client.Game.Hud.SidePanels;
using Tessary.Client.Game.Inventory.Crafting;
using Tessary.Client.Game.Research.Features;

namespace Tessary.Client.Tests.Game;

public sealed class SidePanelTests : HudTest
{
    private GameStateId state = GameStateId.City;
    private bool isStarted, isInGuild, isUnlocked = true;

    private LeftSidePanelMediator Left => Client.Find<LeftSidePanelMediator>();

    private string Handles => string.Join(
        ' ', Client.Stage.Scenes.FindAll<SidePanelHandleMediator>().Select(handle => handle.Node.Name).Order());

    private Node Drawer => Left.Node.Named("panel");

    [Fact]
    public void A_handle_slides_its_content_out_another_switches_it_and_a_second_press_closes()
    {
        Open("LeftSidePanel_HUD");
        Assert.Empty(Client.Problems);
        Assert.Equal(("news quests", -640), (Handles, Drawer.AnchoredPosition.X));

        Press("quests");
        var quests = Client.Find<Sheet>();
        Assert.Equal((0, "Tasks", true), (Drawer.AnchoredPosition.X, Left.Node.Named("titleText").Read(), Left.IsViewExpanded));
        Assert.Equal(["will expand QUEST", "did expand QUEST"], quests.Heard);

        Press("news");
        Assert.Equal(SidePanelContentId.NOTIFICATION, Client.Find<Sheet>().ContentId);
        Assert.True(Left.IsViewExpanded);
        Assert.Equal("did expand NOTIFICATION", quests.Heard[^1]);

        Press("news");
        Assert.Equal((-640, false), (Drawer.AnchoredPosition.X, Left.IsViewExpanded));
        Assert.Equal("did collapse NOTIFICATION", quests.Heard[^1]);
        Assert.Empty(Client.Problems);
    }

    [Fact]
    public void A_panel_that_any_touch_closes_still_switches_to_another_content()
    {
        Open("LeftSidePanel_HUD");
        var panel = Client.Stage.Scenes.FindAll<TopPanelMediator>().Single(top => top.Node.Name == "GoodsPanel");
        panel.LoadSidePanelContent(SidePanelContentId.GOODS);
        panel.LoadSidePanelContent(SidePanelContentId.RELICS);
        Client.Host.RunFrames(8);

        Press("goods");
        Press("relics");
        Assert.True(panel.IsViewExpanded);
        Client.Host.Press(new Vector2(10, 10));
        Client.Host.Release();
        Client.Host.RunFor(0.6);
        Assert.False(panel.IsViewExpanded);
    }

    [Fact]
    public void A_content_that_is_chosen_while_the_panel_opens_hears_of_it_in_time()
    {
        Open("LeftSidePanel_HUD");
        Press("quests", seconds: 0);
        Press("news");

        Assert.Equal(
            ["will expand QUEST", "will expand NOTIFICATION", "did expand NOTIFICATION"], Client.Find<Sheet>().Heard);
    }

    [Fact]
    public void Entering_the_spire_swaps_a_content_and_closes_the_panel_even_while_it_moves()
    {
        Open("LeftSidePanel_HUD");
        Client.Host.Click(Client.Stage.Scenes.FindAll<SidePanelHandleMediator>()[0].Node);
        Client.Host.RunFor(0.1);

        state = GameStateId.Spire;
        Client.Get<GameStateUnloadingSignal.Trigger>().Fire(GameStateId.City, state);
        Assert.Equal((-640, false), (Drawer.AnchoredPosition.X, Left.IsViewExpanded));
        Client.Host.RunFor(1);

        Assert.Equal(("quests spire", -640), (Handles, Drawer.AnchoredPosition.X));
        Press("quests");
        Assert.Equal(0, Drawer.AnchoredPosition.X);
    }

    [Fact]
    public void A_content_that_is_unloaded_on_its_way_never_arrives_and_one_that_failed_is_tried_again()
    {
        Open("RightSidePanel_HUD", wait: false);
        isInGuild = true;
        Join();
        Assert.Equal("", Handles);
        var failures = Client.Problems.Count;

        Join();
        Assert.True(Client.Problems.Count > failures, "The missing scene was not tried again.");
        isInGuild = false;
        Join();
        Assert.Equal("search", Handles);

        void Join()
        {
            Client.Get<OwnGuildChangedSignal.Trigger>().Fire();
            Client.Host.RunFrames(5);
        }
    }

    [Fact]
    public void Escape_closes_the_first_open_panel_and_a_window_hides_them_all()
    {
        Open("LeftSidePanel_HUD");
        Open("RightSidePanel_HUD");
        Press("quests");
        Press("search");
        var right = Client.Find<RightSidePanelMediator>();
        Assert.Equal(-400, right.Node.Named("panel").AnchoredPosition.X - 640);

        Client.Get<CloseSidePanelCommand>().Execute();
        Client.Host.RunFor(1);
        Assert.Equal((false, true), (Left.IsViewExpanded, right.IsViewExpanded));

        Client.Get<DialogOpenedSignal.Trigger>().Fire(null!);
        Assert.Equal("", Handles);
        Client.Get<AllDialogClosedSignal.Trigger>().Fire();
        Assert.Equal("news quests search", Handles);

        LogOut();
        Assert.False(Client.Get<ISidePanelViewDataProvider>().IsAnyPanelExpanded());
    }

    [Fact]
    public void The_panels_stay_hidden_when_another_place_is_reached_below_a_window()
    {
        var hasWindow = false;
        Play<IDialogModelDataProvider>().Answer("HasOpenDialogs", _ => hasWindow);
        Open("LeftSidePanel_HUD");
        hasWindow = true;
        Client.Get<DialogOpenedSignal.Trigger>().Fire(null!);

        Client.Get<GameStateChangedSignal.Trigger>().Fire(state = GameStateId.WorldMap);
        Assert.Equal("", Handles);

        hasWindow = false;
        Client.Get<AllDialogClosedSignal.Trigger>().Fire();
        Assert.Equal("news quests", Handles);
    }

    [Fact]
    public void A_panel_ends_with_its_content_between_its_handles_and_the_navigation()
    {
        Open("LeftSidePanel_HUD");
        Press("quests");
        var (sheet, paper) = (Client.Find<Sheet>().Node, Left.Node.Named("mainContainer"));
        var handle = Client.Stage.Scenes.FindAll<SidePanelHandleMediator>().MinBy(tab => tab.Node.WorldRect.YMin)!.Node;
        var (lowest, highest) = (FootFor(3000), FootFor(10));

        Assert.Equal(184, lowest);
        Assert.Equal(highest - 60, FootFor(sheet.Parent!.Size.Y + 60), 1f);
        FootFor(10);
        Assert.True(paper.WorldRect.YMin < handle.WorldRect.YMin, "The handles hang in the air.");

        float FootFor(float height)
        {
            sheet.SetSize(new Vector2(400, height));
            Client.Host.RunFrames(3);
            return paper.OffsetMin.Y;
        }
    }

    [Fact]
    public void The_resources_have_a_handle_as_soon_as_there_is_crafting()
    {
        Play<ICraftingDataProvider>().Answer("IsMagicAcademyResearched", true);
        isUnlocked = false;
        Open("LeftSidePanel_HUD");
        var handles = Client.Find<ResourcesTopPanelMediator>().Node.Named("handleContainer");
        Assert.False(handles.ActiveSelf);

        isUnlocked = true;
        Client.Get<FeaturesUpdatedSignal.Trigger>().Fire();

        Assert.True(handles.ActiveSelf);
    }

    private static string Scene(string name, string title = "") => $"""
        <Scene>
          <Sheet size="400 300" heading="{title}"><Use template="Hud/SidePanels/SidePanelHandle" name="{name}" /></Sheet>
        </Scene>
        """.Replace("<Sheet ", $"<Sheet handle-mediator=\"{name}\" ");

    private void Open(string scene, bool wait = true)
    {
        if (!isStarted)
            Start();
        new Node().Add<CoroutineService>().StartCoroutine(SceneLoadUtil.LoadSceneAdditiveAsync(scene));
        Client.Host.RunFrames(wait ? 8 : 1);
    }

    private void Start()
    {
        isStarted = true;
        Play<IGameStateModelDataProvider>().Answer("CurrentGameStateId", _ => state);
        Play<IOwnGuildDataProvider>().Answer("IsInGuild", _ => isInGuild);
        Play<IFeatureModelDataProvider>().Answer("IsFeatureUnlocked", _ => isUnlocked);
        Play<ICityActionStateDataProvider>().Answer("CurrentState", CityActionState.DEFAULT);
        Client.Content
            .With("scenes/Quests.xml", Scene("quests", "Tasks")).With("scenes/News.xml", Scene("news"))
            .With("scenes/SpireProgress.xml", Scene("spire")).With("scenes/Search.xml", Scene("search"))
            .With("scenes/Goods.xml", Scene("goods")).With("scenes/Relics.xml", Scene("relics"))
            .With("settings/configurationobjects/SidePanelConfig.xml", """
                <SidePanelConfiguration>
                  <SidePanelConfiguration.sidePanelData>
                    <Item key="left">
                      <Item.sidePanelEntries>
                        <Item key="QUEST" content-scene-name="Quests" auto-load="false" />
                        <Item key="NOTIFICATION" content-scene-name="News" auto-load="false" />
                        <Item key="SPIRE_PROGRESS" content-scene-name="SpireProgress" auto-load="false" />
                      </Item.sidePanelEntries>
                    </Item>
                    <Item key="goods">
                      <Item.sidePanelEntries>
                        <Item key="GOODS" content-scene-name="Goods" auto-load="false" expand-logic="CONTENT_WIDTH" />
                        <Item key="RELICS" content-scene-name="Relics" auto-load="false" expand-logic="CONTENT_WIDTH" />
                      </Item.sidePanelEntries>
                    </Item>
                    <Item key="right">
                      <Item.sidePanelEntries>
                        <Item key="CHAT" content-scene-name="NotThere" auto-load="false" />
                        <Item key="SEARCH_FOUND_GUILD" content-scene-name="Search" auto-load="false" expand-logic="CONTENT_WIDTH" />
                      </Item.sidePanelEntries>
                    </Item>
                  </SidePanelConfiguration.sidePanelData>
                </SidePanelConfiguration>
                """);
    }

    private void Press(string handle, double seconds = 0.6)
    {
        Client.Host.Click(Client.Stage.Scenes.FindAll<SidePanelHandleMediator>().First(tab => tab.Node.Name == handle).Node);
        Client.Host.RunFor(seconds);
    }

    private sealed class Sheet : AbstractSidePanelContent
    {
        [Wired] private readonly string heading = "";

        public List<string> Heard { get; } = [];

        public override string? Title => heading;

        public override void OnWillExpand(SidePanelContentId contentId) => Hear("will expand", contentId);

        public override void OnDidExpand(SidePanelContentId contentId) => Hear("did expand", contentId);

        public override void OnWillCollapse(SidePanelContentId contentId) => Hear("will collapse", contentId);

        public override void OnDidCollapse(SidePanelContentId contentId) => Hear("did collapse", contentId);

        private void Hear(string news, SidePanelContentId about) => Heard.Add($"{news} {about}");
    }
}
