namespace Tessary.Client.Game.Social.News;

public interface INewsDataProvider
{
    /// <summary>Urgent news first, then the newest.</summary>
    List<INewsConfig> GetAllCurrentNews();

    bool HasUnreadPriorityNews();
}
