/*
 * Finds the sprites for the spire's map, dialogs, chests and mini map. Methods that take a point
 * id first get its image record through ImagesOf, while the others build the asset name from their
 * argument or a constant. The name is then looked up in a fixed bundle, and a failed lookup goes
 * to MissingSprite.Report with a key for that kind of picture. Callers must be ready for null.
 */
using Tessary.Client.Core.Content.Assets;
using Tessary.Client.Core.Content.Sprites.Resolvers;
using Tessary.Client.Core.Frame.Settings;
using Tessary.Client.Game.Spire.Chests;
using Tessary.Client.Game.Spire.Map;
using Tessary.Client.Game.Spire.Negotiation;

namespace Tessary.Client.Game.Spire;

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

    /// <summary>Returns a row of portraits, with the current encounter's character in the middle.</summary>
    IReadOnlyList<Sprite?> GetDiplomacyPortraits(int activeEncounterPoint, int spriteCount);

    /// <summary>Returns the two pictures that make up the mini map. A missing picture is null.</summary>
    IReadOnlyList<Sprite?> GetSpireMiniMap(string mapId);
}

public sealed class SpireSpriteResolver(
    IAllAssetsProvider assets,
    ISettings settings,
    ISpireDataProvider spire,
    ISpireDiplomacyPortraitGenerator portraits) : ISpireSpriteResolver
{
    /// <summary>
    /// These endings are part of the asset names, so they must change together with the assets.
    /// </summary>
    private const string ENCOUNTER_PORTRAIT_SUFFIX = "_portrait", CHEST_OPENED_SUFFIX = "_open";
    private const int MiniMapParts = 2;

    public Sprite? GetSpirePortrait(int availableSpirePoint)
    {
        // For a point without image data, ImagesOf reports that first and returns an empty record.
        // The lookup still runs, so one call can produce two reports.
        var name = ImagesOf(availableSpirePoint).ImagePath + ENCOUNTER_PORTRAIT_SUFFIX;
        return assets.GetUISprite(name, SpireConstants.PortraitBundle)
            ?? MissingSprite.Report(
                "SpirePortraitNotFound", $"No portrait found at {name} for spire point {availableSpirePoint}");
    }

    public Sprite? GetDialogChest(int spirePoint) => Load(
        ImagesOf(spirePoint)
            .ChestImagePath, SpireConstants.DialogBundle, "SpireDialogChestNotFound", "No dialog chest image found at ");

    public Sprite? GetOpenedChest(SpireEncounterImageData imageData) => Load(
        imageData.ChestImagePath + CHEST_OPENED_SUFFIX,
        SpireConstants.EncounterBundle,
        "SpireOpenChestNotFound",
        "No opened chest image found at ");

    public Sprite? GetGateCloud(SpireGateImageData imageData) =>
        Load(imageData.CloudImage, SpireConstants.EncounterBundle, "SpireNoGateCloudSprite", "No cloud sprite found for ");

    public Sprite? GetGateBase(SpireGateImageData imageData) =>
        Load(imageData.GateImage, SpireConstants.EncounterBundle, "SpireNoGateImageSprite", "No gate sprite found for ");

    public Sprite? GetPlayerCharacter() => assets.GetUISprite(SpireConstants.PlayerFigure, SpireConstants.EncounterBundle)
        ?? MissingSprite.Report(
            "SpireCharacterNotFound",
            $"No character found for {SpireConstants.PlayerFigure} in {SpireConstants.EncounterBundle}");

    public Sprite? GetOpenMysteryChest(MysteryChestRarity rarity) => GetMysteryChest(rarity, CHEST_OPENED_SUFFIX);

    public Sprite? GetClosedMysteryChest(MysteryChestRarity rarity) => GetMysteryChest(rarity, "");

    public Sprite? GetMysteryChestIcon(MysteryChestRarity mysteryChestRarity) => Load(
        SpireConstants.MYSTERY_CHEST_ICON + SuffixOf(mysteryChestRarity),
        SpireConstants.MysteryChestBundle,
        "MysteryChestIconNotFound",
        "No mystery chest icon found for ");

    /// <summary>
    /// The point id affects only the sizes of the neighbours, since the generator picks the middle
    /// portrait without it.
    /// </summary>
    public IReadOnlyList<Sprite?> GetDiplomacyPortraits(int activeEncounterPoint, int spriteCount)
    {
        // Without this check, a count of 0 would make the write to the middle slot fail.
        if (spriteCount < 1)
            return [];
        // An unknown point counts as None, which the lower limit in the loop turns into Small
        // neighbours.
        var size = spire.GetSpireMapPointConfig(activeEncounterPoint)?.Size ?? SpireMapPointSize.None;
        var row = new Sprite?[spriteCount];
        // For an even count this is the right one of the two central slots: 4 gives index 2.
        var middle = spriteCount / 2;
        row[middle] = portraits.GetActiveDiplomacyPortrait();
        // Fills the row outwards from the middle, one pair at a time. With 5 slots and a Boss,
        // distance 1 gives Medium at indexes 1 and 3, and distance 2 gives Small at 0 and 4.
        for (var distance = 1; distance <= middle; distance++)
        {
            // Figures shrink by one size per step but never below Small, so None is not requested.
            // This relies on the order of SpireMapPointSize.
            var figureSize = (SpireMapPointSize)Math.Max((int)size - distance, (int)SpireMapPointSize.Small);
            row[middle - distance] = portraits.GetRandomDiplomacyPortrait(figureSize);
            // An even count has one slot fewer on the right. With 4 slots, distance 2 fills index
            // 0 and skips index 4.
            if (middle + distance < spriteCount)
                row[middle + distance] = portraits.GetRandomDiplomacyPortrait(figureSize);
        }

        return row;
    }

    /// <summary>
    /// The parts are numbered 0 and 1. A failed lookup still takes its place in the list, so the
    /// positions stay fixed.
    /// </summary>
    public IReadOnlyList<Sprite?> GetSpireMiniMap(string mapId) => [.. Enumerable.Range(0, MiniMapParts).Select(part => Load(
        $"{mapId}{SpireConstants.MiniMapInfix}{part}",
        SpireConstants.MiniMapBundle,
        "SpireMiniMapNotFound",
        "No MiniMap provided for "))];

    /// <summary>
    /// The enumeration's member names are part of the asset names, so renaming a member changes
    /// which sprite is loaded. Invariant lower case keeps the result independent of the device's
    /// language.
    /// </summary>
    private static string SuffixOf(MysteryChestRarity rarity) => "_" + rarity.ToString().ToLowerInvariant();

    private SpireEncounterImageData ImagesOf(int point) => settings.GetSpireEncounterImageData(spire.GetAssetId(), point);

    private Sprite? GetMysteryChest(MysteryChestRarity rarity, string suffix) =>
        assets.GetUISprite($"mysterychest{SuffixOf(rarity)}{suffix}", SpireConstants.MysteryChestBundle)
        ?? MissingSprite.Report("NoMysteryChestSpriteFound", $"There was no sprite found for {rarity} with suffix {suffix}");

    private Sprite? Load(string name, string bundle, string key, string reasonBeforeName) =>
        assets.GetUISprite(name, bundle) ?? MissingSprite.Report(key, reasonBeforeName + name);
}
