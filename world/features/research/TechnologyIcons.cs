/*
 * Chooses the picture name for a technology's card from what it gives; the first match wins, so a
 * building hides a spell.
 */
namespace Tessary.World.Features;

/// <summary>The names of the pictures on the technologies' cards.</summary>
internal static class TechnologyIcons
{
    /// <summary>
    /// Only the first unlock counts. The text for a favoured good is not interpolated, so its
    /// placeholder stays in.
    /// </summary>
    public static string Of(Technology technology, People people) =>
        technology.Unlocks is [var (design, level), ..]
        ? $"{Blueprints.Get(people, design).Design.BaseName}_{LookOf(Blueprints.Get(people, design, level))}"
        : technology.FavouredQuality > 0 ? "good_${good}"
        : technology.Wonder > 0 ? "wonder"
        : technology.Spell is not null ? "spell"
        : technology.PortalGood is not null ? "portal_good"
        : technology.GivesSquadSize ? "squad"
        : technology.GivesExpansion ? "expansion"
        : technology.Portrait is not null ? "portrait"
        : technology.Category ?? technology.Opens.FirstOrDefault() ?? $"chapter_{technology.Chapter}";

    /// <summary>
    /// Levels 1 to 4 give 1, 5 to 11 give 2, higher ones 3.
    /// </summary>
    private static int LookOf(Blueprint blueprint) =>
        blueprint.Design.GuestRace is not null ? blueprint.Level : blueprint.Level < 5 ? 1 : blueprint.Level < 12 ? 2 : 3;
}
