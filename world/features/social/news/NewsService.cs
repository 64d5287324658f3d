namespace Tessary.World.Features;

internal static class NewsService
{
    public static List<NewsVO> FetchNews(Turn turn, RequestNewsServiceFetchNews _) => [.. News.Current(turn.City.NewsWeek)];
}
