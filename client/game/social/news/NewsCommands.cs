namespace Tessary.Client.Game.Social.News;

public sealed class NewsUpdatedSignal : Signal<NewsUpdatedSignal>;

public sealed class FetchNewsCommand : Command;

/// <summary>Counts a page that was opened: the news, its place, and whether it was unread.</summary>
public sealed class TrackNewsOpenCommand : Command<INewsConfig, int, bool>;

/// <summary>Counts a link that was followed: the news, its place, and whether it was unread.</summary>
public sealed class TrackNewsClickLinkCommand : Command<INewsConfig, int, bool>;
