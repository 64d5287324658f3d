namespace Tessary.Client.Game.Social.News;

public sealed class NewsUpdatedSignal : Signal<NewsUpdatedSignal>;

public sealed class FetchNewsCommand : Command;

/// <summary>
/// Reports an opened news page. The parameters are the news, the page's index, and whether the news was unread.
/// </summary>
public sealed class TrackNewsOpenCommand : Command<INewsConfig, int, bool>;

/// <summary>Reports a click on the link of a news page. The parameters are those of <see cref="TrackNewsOpenCommand"/>.</summary>
public sealed class TrackNewsClickLinkCommand : Command<INewsConfig, int, bool>;
