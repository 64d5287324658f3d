/*
 * Lets a caller replace the news without being able to read it.
 */
namespace Tessary.Client.Game.Social.News;

public interface INewsSetter
{
    /// <summary>Announces them.</summary>
    void SetNewsConfigs(IEnumerable<INewsConfig> configs);
}
