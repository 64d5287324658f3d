namespace Tessary.Client.Game.Spire;

public interface ISpireCharacterHelper
{
    /// <summary>Where the player's figure stands on the map when nothing moves.</summary>
    Vector2 GetPlayerPosition();
}
