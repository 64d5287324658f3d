namespace Tessary.Client.Game.Social.Portraits;

public interface IPortraitDataProvider
{
    IPortraitConfig? GetConfigById(string? id);
}
