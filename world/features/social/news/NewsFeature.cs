using System.Globalization;

namespace Tessary.World.Features;

internal sealed class NewsFeature : Feature
{
    /// <summary>Marks the current urgent news as read, because the client would open it by itself in a new city.</summary>
    public override void Found(City city, StartingWorld start, Random chance) =>
        city.ReadNews = [.. News.Current(News.WeekAt(city.Now)).Where(news => news.urgent).Select(news => news.id)];

    public override void CatchUp(Turn turn) => turn.City.NewsWeek = News.WeekAt(turn.Now);

    public override void StartUp(Turn turn, StartupVO data) => turn.Responses.AddRange(Totals(turn));

    public override IEnumerable<ServerResponse> Totals(Turn turn) =>
        [new ResponseNewsServiceFetchNews { ResponseData = [.. News.Current(turn.City.NewsWeek)] }];

    public override IEnumerable<IndicatorVO> Badges(Turn turn) => News.Current(turn.City.NewsWeek)
        .Where(news => !turn.City.ReadNews.Contains(news.id))
        .Select(news => new IndicatorVO { id = news.id.ToString(CultureInfo.InvariantCulture), value = 1, group = News.Group });

    public override void Hear(Turn turn, Deed deed)
    {
        if (deed is not Looked looked || !int.TryParse(looked.Badge, CultureInfo.InvariantCulture, out var id))
            return;
        List<int> current = [.. News.Current(turn.City.NewsWeek).Select(news => news.id)];
        turn.City.ReadNews.RemoveWhere(read => !current.Contains(read));
        if (current.Contains(id))
            turn.City.ReadNews.Add(id);
    }
}
