namespace Tessary.Client.Game.City.Views.Flat;

public interface IFlatViewVisualsDataProvider
{
    FlatViewDisplayType GetDisplayTypeForEntity(ICityEntity entity);

    Sprite? GetIconForEntity(ICityEntity entity);

    /// <summary>Clear for a kind that the settings leave out.</summary>
    Color GetColorForEntity(ICityEntity entity);

    Color GetDisconnectedColor();
}
