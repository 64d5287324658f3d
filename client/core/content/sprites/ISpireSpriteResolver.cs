using Tessary.Client.Game.Spire;

namespace Tessary.Client.Core.Content.Sprites;

public interface ISpireSpriteResolver
{
    Sprite? GetSpirePortrait(int availableSpirePoint);

    Sprite? GetDialogChest(int spirePoint);

    Sprite? GetOpenedChest(SpireEncounterImageData imageData);

    Sprite? GetGateCloud(SpireGateImageData imageData);

    Sprite? GetGateBase(SpireGateImageData imageData);

    Sprite? GetPlayerCharacter();

    Sprite? GetOpenMysteryChest(MysteryChestRarity rarity);

    Sprite? GetClosedMysteryChest(MysteryChestRarity rarity);

    Sprite? GetMysteryChestIcon(MysteryChestRarity mysteryChestRarity);

    /// <summary>A row with the encounter's figure in the middle and others, ever smaller, towards both ends.</summary>
    IReadOnlyList<Sprite?> GetDiplomacyPortraits(int activeEncounterPoint, int spriteCount);

    /// <summary>Always two entries, even if one is missing.</summary>
    IReadOnlyList<Sprite?> GetSpireMiniMap(string mapId);
}
