/*
 * Plays through the tech tree by clicking as a player would, against a world that answers. Enter
 * leads from the city into the tree and returns its data provider, from which the tests read
 * technologies and their states. Since answers take time, clicks are followed by waits for a
 * condition or by a short run of the client. Several tests end by checking that the client has
 * reported no problems.
 */
using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Game.Buildings.Requirements;
using Tessary.Client.Game.Research;
using Tessary.Client.Game.Research.Tree;
using Tessary.Client.Game.Resources;
using Tessary.Client.Game.Shop.Videos;
using Tessary.Client.Game.Social.Players;
using Tessary.World;
using Tessary.World.Features;

namespace Tessary.Client.Tests.Game;

/// <summary>A player in the tech tree of a real world.</summary>
public sealed class TechTreeJourneyTests
{
    [Fact]
    public void A_technology_is_filled_with_knowledge_and_paid_and_unlocks_its_building_at_once()
    {
        using var mayor = new Mayor();
        var tree = Enter(mayor);
        var quarry = mayor.Config("G_Humans_Marble_1");
        // Looked up anew on each call, so the waits below see the progress as it stands at that
        // moment.
        ITechTreeTechnology Technology() => tree.GetTechnologyWithId("humans_good_bonus_1")!;

        mayor.Player.Click("humans_good_bonus_1");
        mayor.Client.Host.RunFor(1);
        mayor.Player.Click("spendOne");
        // Waiting for the next button as well as for the point keeps the following click from
        // landing while the button is still unusable.
        mayor.Player.Until(() => Technology().Progress.CurrentKnowledgePoints == 1 && mayor.Player.CanUse("spendMax"));
        mayor.Player.Click("spendMax");
        mayor.Player.Until(() => Technology().Progress.CurrentKnowledgePoints == 5 && mayor.Player.CanUse("finishButton"));
        // The money has to be read before the click that pays, since the price is checked as a
        // difference.
        var (money, wasResearched) = (
            mayor.Has(ResourceType.MONEY), mayor.Get<ICityResearchDataProvider>().IsEntityResearched(quarry));
        mayor.Player.Click("finishButton");
        mayor.Player.Until(() => tree.GetState(Technology()) == TechState.PAID);

        Assert.True(mayor.Get<ICityResearchDataProvider>().IsEntityResearched(quarry));
        var price = Technology().TechTreeTechnologyConfig.Requirements.GetValueFor(ResourceType.MONEY);
        // The price must be above zero, otherwise an unchanged balance would pass as a payment.
        Assert.Equal((true, money - price), (price > 0, mayor.Has(ResourceType.MONEY)));
        Assert.Equal("", string.Join('\n', mayor.Client.Problems));
    }

    [Fact]
    public void Without_videos_the_button_for_them_counts_down_to_the_next()
    {
        using var mayor = new Mayor(StartingWorld.HeadStart);
        var tree = Enter(mayor);
        // Collecting at the gate is what sets the academy technology to RESEARCHING, the state
        // this test needs before its panel is opened.
        mayor.Player.Click("collectButton");
        mayor.Player.Until(() => tree.GetState(tree.GetTechnologyWithId("humans_academy_s")!) == TechState.RESEARCHING);
        mayor.CloseGreetings();
        // Uses up today's research videos in the world itself. Now divided by 86,400, the seconds
        // of a day, gives the day number: 90,000 falls on day 1. The count is set to the limit of
        // the offer.
        mayor.Client.World.Visit(
            mayor.Get<IOwnPlayerModelDataProvider>().Id,
            turn =>
                turn.City.Videos[VideoOffer.Research] = new VideosWatched(
                    turn.Now / 86_400, VideoOffer.Get(VideoOffer.Research).Limit));
        // The client does not know of the change made in the world, so it has to ask again before
        // its credits run out.
        mayor.Get<RequestVideoAdFeaturesCommand>().Execute();
        mayor.Player.Until(() => !mayor.Get<IVideoAdDataProvider>().HasCreditsLeft(VideoAdFeature.ResearchKp));

        mayor.Player.Click("humans_academy_s");
        mayor.Client.Host.RunFor(1);
        mayor.Player.Photograph("research-without-videos");

        // The label must show hours and two-digit minutes, such as "5h 07m", in place of an offer
        // to watch.
        Assert.Matches(@"^\d+h \d\dm$", mayor.Client.Find<SpendKnowledgePointComponent>().Node.Named("videoAd").Read());
        Assert.False(mayor.Player.CanUse("videoAd"));
    }

    [Fact]
    public void A_gate_opens_for_enough_provinces_pays_and_colours_its_chapter()
    {
        using var mayor = new Mayor(StartingWorld.HeadStart);
        var tree = Enter(mayor);
        var chapters = mayor.Get<ITechTreeSectionDataProvider>();
        var money = mayor.Has(ResourceType.MONEY);
        Assert.True(chapters.GetSectionByNumber(3)!.IsLocked);

        mayor.Player.Click("collectButton");
        // Both effects are awaited together, as the chapter may open and the money arrive at
        // different moments.
        mayor.Player.Until(() => !chapters.GetSectionByNumber(3)!.IsLocked && mayor.Has(ResourceType.MONEY) > money);

        Assert.Equal(TechState.RESEARCHING, tree.GetState(tree.GetTechnologyWithId("humans_academy_s")!));
        Assert.Equal("", string.Join('\n', mayor.Client.Problems));
    }

    [Fact]
    public void The_tree_is_whole_again_after_a_visit_to_the_city()
    {
        using var mayor = new Mayor();
        var technologies = Enter(mayor).GetAllTechnologies().Count;
        mayor.Player.Click("humans_good_bonus_1");
        mayor.Client.Host.RunFor(1);
        // The technology's panel is still open and has to close before the button back to the city
        // is clicked.
        mayor.Get<CloseAllDialogsCommand>().Execute();

        mayor.Player.Click("backToCityButton");
        mayor.Player.Reach(GameStateId.City);
        mayor.Client.Host.RunFor(0.5);

        // An equal count shows that nothing was lost or doubled by building the tree a second
        // time. The click after it shows that the panel still works too.
        Assert.Equal(technologies, Enter(mayor).GetAllTechnologies().Count);
        mayor.Player.Click("humans_good_bonus_1");
        mayor.Player.Until(() => mayor.Player.CanUse("spendOne"));
    }

    [Fact]
    public void The_panel_has_room_for_whatever_a_technology_brings()
    {
        using var mayor = new Mayor();
        var tree = Enter(mayor);
        mayor.Player.Click("humans_good_bonus_1");
        mayor.Client.Host.RunFor(1);

        var panel = mayor.Client.Find<ResearchWindowMediator>();
        foreach (var technology in tree.GetAllTechnologies())
        {
            // Refills the open panel directly, which spares a click per technology. The frames run
            // next let the layout settle before labels are judged.
            panel.InitWithParam(technology);
            mayor.Client.Host.RunFrames();
            // Hidden labels may hold text cut short from elsewhere, so just the visible ones
            // count.
            Assert.DoesNotContain(
                panel.Node.GetAllInChildren<Text>(), label => label.Node.IsActiveInHierarchy && label.TextLayout.IsShortened);
        }

        Assert.Equal("", string.Join('\n', mayor.Client.Problems));
    }

    /// <summary>
    /// Expects the city on screen, as its first step is the button found there. The half second
    /// after the state change lets the tree settle before the caller clicks in it.
    /// </summary>
    private static ITechTreeModelDataProvider Enter(Mayor mayor)
    {
        mayor.Player.Click("techTreeButton");
        mayor.Player.Reach(GameStateId.TechTree);
        mayor.Client.Host.RunFor(0.5);
        return mayor.Get<ITechTreeModelDataProvider>();
    }
}
