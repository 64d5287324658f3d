namespace Tessary.Client.Game.Social.Portraits;

public interface IPortraitConfig
{
    string Id { get; }

    string GetName();
}
