using Tessary.Api.Records;
using Tessary.Api.Services;
using Tessary.Client.Game.Hud.Indicators;

namespace Tessary.Client.Tests.Game;

public sealed class IndicatorTests : HudTest
{
    [Theory]
    [InlineData("messages 0 mail", "messages", IndicatorType.NUMBER, "")]
    [InlineData("messages 0 mail", "messages", IndicatorType.SYMBOL, "")]
    [InlineData("messages 99 mail", "messages", IndicatorType.NUMBER, "99")]
    [InlineData("messages 100 mail", "messages", IndicatorType.NUMBER, "99+")]
    [InlineData("messages 250 mail", "messages", IndicatorType.SYMBOL, "!")]
    [InlineData("a 2 news, b 3 news, news 9 other", "news", IndicatorType.NUMBER, "5")]
    [InlineData("steel 2 x, marble 4 y, seeds 1 goods", "goods", IndicatorType.NUMBER, "6")]
    public void A_badge_shows_the_count_of_its_set_group_or_id(string list, string id, IndicatorType type, string shown)
    {
        var badge = Badge();
        badge.Init(new IndicatorId(id), type);

        Send(list);

        Assert.Equal((shown, shown != ""), (badge.Node.Read(), badge.IsShown()));
    }

    [Fact]
    public void A_badge_waits_for_its_id_and_only_a_list_changes_it()
    {
        Send("messages 5 mail");
        var badge = Badge();
        Assert.Equal("", badge.Node.Read());

        badge.Init(IndicatorId.MESSAGES, IndicatorType.NUMBER);
        Receive(new ResponseIndicatorsServiceGetIndicators());
        Assert.Equal("5", badge.Node.Read());

        Send("guild 1 social");
        Assert.Equal("", badge.Node.Read());
    }

    [Fact]
    public void Clearing_names_the_group_or_its_members_and_leaves_the_count_to_the_server()
    {
        var sent = Intercept();
        Send("b 1 news, a 2 news, guild 1 social");

        Client.Get<ClearIndicatorCommand>().Execute(IndicatorId.GUILDS);
        Client.Get<ClearIndicatorCommand>().Execute(IndicatorId.MESSAGES);
        Client.Get<ClearIndicatorGroupCommand>().Execute(IndicatorId.NEWS);

        var requests = sent.SelectMany(attempt => attempt.Requests).ToList();
        Assert.Equal(
            ["social guild", "empty messages"],
            requests.OfType<RequestIndicatorsServiceClearIndicator>().Select(request => $"{request.group} {request.indicator}"));
        Assert.Equal(["b", "a"], requests.OfType<RequestIndicatorsServiceClearIndicators>().Single().indicators);
        Assert.Equal(3, Client.Get<IIndicatorDetector>().Detect(IndicatorId.NEWS));
    }

    private IndicatorMediator Badge() =>
        Place("""<IndicatorMediator><Use template="Widgets/Badge" name="indicatorView" /></IndicatorMediator>""")
            .Require<IndicatorMediator>();

    private void Send(string list) => Receive(new ResponseIndicatorsServiceGetIndicators
    {
        ResponseData =
        [
            .. list.Split(", ").Select(entry => entry.Split(' '))
                .Select(entry => new IndicatorVO { id = entry[0], value = int.Parse(entry[1]), group = entry[2] }),
        ],
    });
}
