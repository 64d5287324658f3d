/*
 * Picks portraits for the spirits in a negotiation and avoids repeats within it. The call for the
 * active encounter clears the record of used portraits and reserves its own; each random pick then
 * chooses among the unused numbers of the requested size and reserves the result. Both build a
 * figure name and load the sprite through the same helper, which reports a missing one.
 */
using System.Text.RegularExpressions;
using Tessary.Client.Core.Content.Assets;
using Tessary.Client.Core.Content.Sprites.Resolvers;
using Tessary.Client.Core.Frame.Settings;
using Tessary.Client.Game.Spire.Map;

namespace Tessary.Client.Game.Spire.Negotiation;

public interface ISpireDiplomacyPortraitGenerator
{
    /// <summary>
    /// Returns the active encounter's portrait. Must be called before <see cref="GetRandomDiplomacyPortrait"/>.
    /// </summary>
    Sprite? GetActiveDiplomacyPortrait();

    /// <summary>Returns a random portrait of the given size. Portraits are repeated only if there are too few of them.</summary>
    Sprite? GetRandomDiplomacyPortrait(SpireMapPointSize mapPointSize);
}

public sealed partial class SpireDiplomacyPortraitGenerator(
    ISpireDataProvider spire,
    ISettings settings,
    IAllAssetsProvider assets) : ISpireDiplomacyPortraitGenerator
{
    private const string ENCOUNTER_DIPLOMACY_PORTRAIT_SUFFIX = "_body", ENCOUNTER_ROOT = "_unit_";

    /// <summary>
    /// The size is part of the key, since each size numbers its portraits from 1: number 2 of one
    /// size does not block number 2 of another.
    /// </summary>
    private readonly HashSet<(SpireMapPointSize Size, int Number)> usedPortraits = [];

    public Sprite? GetActiveDiplomacyPortrait()
    {
        usedPortraits.Clear();
        var point = spire.GetActiveSpirePoint()?.Id ?? 0;
        var name = settings.GetSpireEncounterImageData(spire.GetAssetId(), point).ImagePath;
        // The first run of digits in the image name is taken as the portrait number, so a name
        // ending in `_unit_12` reserves 12. A name without digits fails to parse and reserves
        // nothing.
        if (spire.GetSpireMapPointConfig(point) is { } config && int.TryParse(Digits().Match(name).ValueSpan, out var number))
            usedPortraits.Add((config.Size, number));
        return Load(name);
    }

    public Sprite? GetRandomDiplomacyPortrait(SpireMapPointSize mapPointSize)
    {
        // At least number 1 is a candidate, even when the settings give a maximum of 0, so the
        // pick below never gets an empty list.
        var all = Enumerable.Range(1, Math.Max(settings.GetEncounterSizeMaxPortraits(mapPointSize), 1)).ToList();
        var free = all.FindAll(each => !usedPortraits.Contains((mapPointSize, each)));
        if (free.Count == 0)
            Log.Warning("Insufficient Diplomacy Portraits");
        // With 3 portraits and number 2 used, the pick is 1 or 3. Once all three are used, it is
        // made from 1 to 3 again.
        var number = Stage.Current.Get<RandomSource>().Pick(free.Count > 0 ? free : all);
        usedPortraits.Add((mapPointSize, number));
        // For number 3 this gives the size in lower case followed by `_unit_3`, to which `Load`
        // adds `_body`.
        return Load($"{mapPointSize.ToString().ToLowerInvariant()}{ENCOUNTER_ROOT}{number}");
    }

    [GeneratedRegex("[0-9]+")]
    private static partial Regex Digits();

    private Sprite? Load(string figure)
    {
        var name = figure + ENCOUNTER_DIPLOMACY_PORTRAIT_SUFFIX;
        return assets.GetUISprite(name, SpireConstants.BodyBundle)
            ?? MissingSprite.Report("SpireDiplomacyPortraitNotFound", $"No diplomacy portrait found for path {name}");
    }
}
