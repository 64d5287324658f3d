namespace Tessary.Client.Core.Content.Sprites;

public interface IEffectSpriteResolver
{
    /// <summary>Null for no id; the question mark for one that names nothing, or nothing yet.</summary>
    Sprite? GetSpriteForEffectMetaData(string? iconId);
}
