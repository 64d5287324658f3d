namespace Tessary.Client.Core.Content.Sprites;

public interface ITechnologySectionSpriteProvider
{
    /// <summary>Null for no index.</summary>
    Sprite? GetSectionBannerByIndex(int? index);

    /// <summary>Null for no section.</summary>
    Sprite? GetSmallSpriteForSection(int? section);
}
