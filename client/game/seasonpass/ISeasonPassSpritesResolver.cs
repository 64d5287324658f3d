using Tessary.Client.Game.Model.Resources;

namespace Tessary.Client.Game.SeasonPass;

public interface ISeasonPassSpritesResolver
{
    Sprite? GetSeasonResourceSprite(ResourceType type);
}
