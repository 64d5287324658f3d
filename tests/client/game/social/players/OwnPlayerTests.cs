/*
 * Checks the model of the player's own account, and of neighbours in the province, without any
 * windows. The tests put data in through the setters or value objects and read it back through the
 * provider, with signals, skipped time or a logout in between.
 */
using Tessary.Api.Records;
using Tessary.Client.Core.Accounts;
using Tessary.Client.Game.Resources;
using Tessary.Client.Game.Social.Players;

namespace Tessary.Client.Tests.Game;

public sealed class OwnPlayerTests : ModelTest
{
    private IOwnPlayerModelDataProvider Player => Client.Get<IOwnPlayerModelDataProvider>();

    private IOwnPlayerModelSetters PlayerSetters => Client.Get<IOwnPlayerModelSetters>();

    [Fact]
    public void Only_a_real_change_announces_a_race_or_a_chapter()
    {
        List<string> heard = [];
        Client.Get<PlayerModelRaceUpdatedSignal>().Listen(() => heard.Add($"{Player.Race}"));
        Client.Get<PlayerReachedNewTechtreeChapterSignal>().Listen(_ => heard.Add($"chapter {Player.TechnologySectionIndex}"));

        // The first data announces nothing, and the second only the new race. From chapter 0 the
        // step to 4 stays silent, the repeated 4 changes nothing, and 5 is announced.
        PlayerSetters.SetUserData(User("humans"));
        PlayerSetters.SetUserData(User("elves", chapter: 0));
        foreach (var chapter in (int[])[4, 4, 5])
            PlayerSetters.SetTechnologySection(chapter);

        Assert.Equal(["elves", "chapter 5"], heard);
    }

    [Fact]
    public void The_time_until_a_neighbour_can_be_helped_again_goes_by()
    {
        var neighbour = new ProvincePlayerProvinceInformation(new PlayerProvinceVO { cool_down = 100 });
        Client.Host.Skip(TimeSpan.FromSeconds(40));
        Client.Host.RunFrames();

        // Of 100 seconds 40 were skipped, so at most 60 remain; the lower bound leaves room for
        // the frames.
        Assert.InRange(neighbour.RemainingTime, 55, 60);
    }

    /// <summary>
    /// Each threshold is tried with the chapter before it: 11 and 12 for sentient goods, 17 and 18
    /// for ascended ones.
    /// </summary>
    [Theory]
    [InlineData(11, false, false)]
    [InlineData(12, true, false)]
    [InlineData(17, true, false)]
    [InlineData(18, true, true)]
    public void Later_goods_come_with_their_chapters(int chapter, bool sentient, bool ascended)
    {
        PlayerSetters.SetUserData(User(chapter: chapter));

        Assert.Equal(
            [true, sentient, ascended],
            new[] { ResourceSetId.BASIC_GOODS, ResourceSetId.SENTIENT_GOODS, ResourceSetId.ASCENDED_GOODS }
                .Select(Player.HasUnlockedResourcesSetID));
    }

    [Fact]
    public void Nothing_of_a_player_outlives_the_logout()
    {
        // Set to values other than the empty ones, so that the check after the logout can fail.
        PlayerSetters.IsNameChangeable = true;
        PlayerSetters.SetRank(new RankingVO { rank = 3, points = 900 });

        LogOut();

        Assert.Equal((0, null, 0, false), (Player.Id, Player.Race, Player.Points, Player.IsNameChangeable));
        // With no player the chapter reads as 1, and the tracker records an error for it.
        Assert.Equal(1, Player.TechnologySectionIndex);
        Assert.Contains("TechSectionIndexAccessedWithoutInit", Client.Tracker.ErrorNames);
    }

    [Fact]
    public void A_province_owner_may_be_of_an_unknown_race_and_in_a_fellowship_without_banner()
    {
        _ = Client;
        var owner = new ProvincePlayerProvinceInformation(new PlayerProvinceVO { race = "gr11", guild_info = new() { id = 4 } });

        Assert.Same(Race.RaceForString("gr11"), owner.Player.Race);
        Assert.False(owner.Player.Race!.IsMainRace());
        // A missing level and a missing banner both come out as 1.
        Assert.Equal((1, 1), (owner.Level, owner.GuildInfo!.Banner.Shape.Number));
        Assert.Null(Race.RaceForString(""));
    }
}
