namespace Tessary.Client.Game.City.Loading;

public interface ICityLoadingDataProvider
{
    /// <summary>Whether the city's scene is loaded.</summary>
    bool IsCitySceneLoadingFinished { get; }
}
