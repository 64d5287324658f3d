/*
 * Stores the news last received and fires a signal when it is replaced. Readers get a list
 * filtered by time and sorted anew on each call. Whether news is unread is not stored here but
 * asked of the indicators.
 */
using System.Globalization;
using Tessary.Client.Game.Hud.Indicators;

namespace Tessary.Client.Game.Social.News;

public interface INewsDataProvider
{
    /// <summary>Returns the current news. Urgent news comes first, and newer news comes before older news.</summary>
    List<INewsConfig> GetAllCurrentNews();

    bool HasUnreadPriorityNews();
}

public interface INewsSetter
{
    /// <summary>Replaces all news and fires <see cref="NewsUpdatedSignal"/>.</summary>
    void SetNewsConfigs(IEnumerable<INewsConfig> configs);
}

public sealed class NewsModel(IIndicatorDetector indicators, NewsUpdatedSignal.Trigger updated)
    : InvalidatableModel, INewsDataProvider, INewsSetter
{
    /// <summary>
    /// Also holds expired and future news, so an item can become current without another fetch.
    /// </summary>
    private readonly List<INewsConfig> news = [];

    public void SetNewsConfigs(IEnumerable<INewsConfig> configs)
    {
        news.Clear();
        news.AddRange(configs);
        updated.Fire();
    }

    public List<INewsConfig> GetAllCurrentNews()
    {
        var now = GameClock.UtcNow;
        // The start is inclusive and the end exclusive: news from 10:00 to 12:00 is listed at
        // 10:00 but no longer at 12:00.
        return
        [
            .. news.Where(each => each.StartTime <= now && now < each.EndTime)
                .OrderByDescending(each => each.Urgent).ThenByDescending(each => each.StartTime),
        ];
    }

    /// <summary>
    /// The indicator's id is the news id as invariant text and must match the one built in
    /// NewsPageMediator.
    /// </summary>
    public bool HasUnreadPriorityNews() => GetAllCurrentNews().Exists(
        each => each.Urgent && indicators.Detect(new IndicatorId(each.Id.ToString(CultureInfo.InvariantCulture))) > 0);

    public override void Invalidate() => news.Clear();
}
