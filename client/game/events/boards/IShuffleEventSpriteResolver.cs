namespace Tessary.Client.Game.Events.Boards;

public interface IShuffleEventSpriteResolver
{
    Sprite? GetSpriteForSpecialPackageType(ShuffleEventSpecialPackageType type);
}
