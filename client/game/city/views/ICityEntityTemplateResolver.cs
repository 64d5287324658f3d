namespace Tessary.Client.Game.City.Views;

public interface ICityEntityTemplateResolver
{
    /// <summary>A preview of the building, or a silhouette.</summary>
    Sprite GetStaticImageForCityEntity(ICityEntityConfig config);
}
