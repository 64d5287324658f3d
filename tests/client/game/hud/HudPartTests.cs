using Tessary.Api.Records;
using Tessary.Client.Core.Frame.Settings;
using Tessary.Client.Engine.Ui.Progress;
using Tessary.Client.Engine.Ui.Tooltips;
using Tessary.Client.Game.Hud;
using Tessary.Client.Game.Hud.SidePanels;
using Tessary.Client.Game.Research.Knowledge;
using Tessary.Client.Game.Rewards;
using Tessary.Client.Game.Rewards.Tooltips;
using Tessary.Client.Game.Social.Players;
using Tessary.Client.Game.Social.Portraits;

namespace Tessary.Client.Tests.Game;

public sealed class HudPartTests : HudTest
{
    [Fact]
    public void An_overdrawn_amount_is_red_until_it_is_back_at_zero()
    {
        var colors = Client.Get<ISettings>().GetFontColors()!;
        Hold("population -250", caps: "money 9, supplies 9");
        var label = Show("Hud/TopBar/TopBar").Named("population").GetInChildren<Text>()!;
        Assert.Equal(("-250", colors.BrightNegative), (label.Text, label.Color));

        Hold("population 0", caps: "money 9, supplies 9");
        Client.Host.RunFor(0.7);

        Assert.Equal(("0", colors.White), (label.Text, label.Color));
    }

    [Fact]
    public void Knowledge_fills_two_rows_under_the_spell_and_its_dial_turns_by_itself()
    {
        var left = 600f;
        Play<IKnowledgePointDataProvider>().Answer("CurrentKnowledgePoints", 14).Answer("IsKnowledgePointsBoostSpellActive", true)
            .Answer("GetFullKnowledgePointGenerationTimeInSeconds", 3600f)
            .Answer("GetTimeUntilNextKnowledgePointInSeconds", _ => left);
        var plate = Show("Hud/TopBar/TopBar").Named("knowledge");
        Assert.Equal([3000, 10, 4], plate.GetAllInChildren<ProgressBar>().Select(bar => bar.Value));

        left = -5;
        Client.Host.RunFor(1.1);

        Assert.Equal(3600, plate.GetInChildren<ProgressBar>()!.Value);
    }

    [Fact]
    public void The_provision_plate_shows_what_the_picker_picked()
    {
        DefineSets("requirements_ch21 population culture");
        Hold("population 7, culture -30");
        var plate = Show("Hud/TopBarProvisions").Named("provision");
        Assert.Equal("7", plate.Read());

        Client.Host.Click(plate);
        Client.Host.RunFor(0.4);
        Client.Host.Click(Client.Find<BrixTooltipComponent>().Node.GetAllInChildren<Button>()[1].Node);

        Assert.Equal("-30", plate.Read());
    }

    [Fact]
    public void A_better_rank_counts_there_and_flashes_the_up_arrow()
    {
        var setters = Client.Get<IOwnPlayerModelSetters>();
        setters.SetRank(new RankingVO { rank = 120 });
        var rank = Place("""
            <PlayerRankingMediator with="Button Image">
              <AnimatedNumber name="rankAnimatedNumber" />
              <Image name="rankUpImage" style="hud.arrow" /><Image name="rankDownImage" style="hud.arrow" />
            </PlayerRankingMediator>
            """);
        Assert.Equal(("120", 0, 0), Seen());

        setters.SetRank(new RankingVO { rank = 98 });
        Client.Host.RunFor(0.7);
        Assert.Equal(("98", 1, 0), Seen());

        setters.SetRank(new RankingVO { rank = 99 });
        Client.Host.RunFor(0.7);
        Assert.Equal(("99", 0, 1), Seen());

        (string, float, float) Seen() => (rank.Read(), Alpha("rankUpImage"), Alpha("rankDownImage"));
        float Alpha(string name) => rank.Named(name).Require<Image>().Color.A;
    }

    [Theory]
    [InlineData("portraitIdQueen", true)]
    [InlineData("portraitIdNobody", false)]
    [InlineData("../ui/logo", false)]
    [InlineData(null, false)]
    public void Only_a_known_portrait_has_a_picture_of_its_own(string? id, bool isKnown)
    {
        var portraits = Client.Get<IPortraitAssetProvider>();

        Assert.Equal(isKnown, portraits.GetPlayerPortrait(id) != portraits.GetUnknownPlayerPortrait());
        Assert.Equal(isKnown ? [] : ["InvalidPortraitId"], Client.Tracker.Errors.Select(error => error.Name));
    }

    [Fact]
    public void A_side_panel_sits_opposite_its_direction_until_logout()
    {
        var panels = Client.Get<IHUDModelDataProvider>();
        Register(SidePanelExpandDirection.Right);
        var second = Register(SidePanelExpandDirection.Right);
        Register((SidePanelExpandDirection)9);
        Assert.Same(second, panels.GetSidePanel(HUDConstants.SidePanelPosition.LEFT));

        LogOut();

        Assert.Null(panels.GetSidePanel(HUDConstants.SidePanelPosition.LEFT));
        Assert.Equal(["UnsupportedPanelDirection", "SidePanelNotFound"], Client.Tracker.Errors.Select(error => error.Name));

        ISidePanelMediator Register(SidePanelExpandDirection direction)
        {
            var panel = Actor.Of<ISidePanelMediator>().Answer("ExpandTo", direction).As<ISidePanelMediator>();
            Client.Get<IHUDModelSetter>().RegisterSidePanel(panel);
            return panel;
        }
    }

    [Fact]
    public void Two_groups_take_turns_however_often_they_are_started()
    {
        var node = Place("""
            <CanvasGroupFadeHelper><CanvasGroup name="canvasGroupA" /><CanvasGroup name="canvasGroupB" /></CanvasGroupFadeHelper>
            """);
        foreach (var expected in new float[][] { [0, 1], [1, 0], [0, 1], [1, 0] })
        {
            node.Require<CanvasGroupFadeHelper>().StartAlternatingFade();
            Assert.Equal(expected, node.GetAllInChildren<CanvasGroup>().Select(group => group.Alpha));
            Client.Host.RunFor(5.6);
        }
    }

    [Fact]
    public void Chances_sort_by_kind_and_then_from_the_least_likely()
    {
        var chances = new[] { ("episodic", 10), ("good", 30), ("building", 5), ("good", 10) }
            .Select(entry => Actor.Of<IRewardChance>()
            .Answer("Reward", Actor.Of<IReward>().Answer("Type", entry.Item1).As<IReward>())
            .Answer("Percentage", entry.Item2).As<IRewardChance>());

        Assert.Equal(
            ["good 10", "good 30", "building 5", "episodic 10"],
            chances.Order(new WeightedRewardTooltipRewardChanceComparer()).Select(c => $"{c.Reward.Type} {c.Percentage}"));
    }
}
