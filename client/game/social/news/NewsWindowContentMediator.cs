using Tessary.Client.Engine.Ui.Dialogs.Windows;
using Tessary.Client.Game.Hud.Indicators;

namespace Tessary.Client.Game.Social.News;

/// <summary>Shows a page for each piece of current news. All news counts as read when the window closes.</summary>
public sealed class NewsWindowContentMediator : AbstractContent
{
    public const int MAX_NEWS_PAGES = 4;

    [Wired] private readonly Template pageTemplate = null!;
    [Wired] private readonly Node newsContainer = null!;

    [Inject] private readonly INewsDataProvider news = null!;
    [Inject] private readonly ClearIndicatorGroupCommand clearIndicators = null!;

    private bool hasShownNews;

    protected override void SetupUI()
    {
        var current = news.GetAllCurrentNews();
        if (current.Count == 0)
        {
            ErrorTracking.RecordException(
                "NewsWindowOpenedWithoutNews",
                "the news window was opened although there are no Non-Value-Manipulation news");
            Close();
            return;
        }

        if (current.Count > MAX_NEWS_PAGES)
            ErrorTracking.RecordException(
                "TooManyCurrentNews", $"there should only ever be {MAX_NEWS_PAGES} news but there were {current.Count}");
        foreach (var (index, config) in current.Take(MAX_NEWS_PAGES).Index())
            Container.Instantiate(pageTemplate, newsContainer).Require<NewsPageMediator>().Setup(config, index);
        hasShownNews = true;
    }

    protected override void OnDestroy()
    {
        if (hasShownNews)
            clearIndicators.Execute(IndicatorId.NEWS);
        base.OnDestroy();
    }
}
