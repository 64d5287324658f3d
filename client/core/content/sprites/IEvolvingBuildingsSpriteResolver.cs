namespace Tessary.Client.Core.Content.Sprites;

public interface IEvolvingBuildingsSpriteResolver
{
    /// <summary>The icon of what the building's evolving costs.</summary>
    Sprite? GetEvolvingItemSprite(ICityEntityConfig config);
}
