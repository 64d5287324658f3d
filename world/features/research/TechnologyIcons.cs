namespace Tessary.World.Features;

/// <summary>The names of the pictures on the technologies' cards.</summary>
internal static class TechnologyIcons
{
    public static string Of(Technology technology, People people) =>
        technology.Unlocks is [var first, ..] ? $"{people.Id}_{first.Design}".ToLowerInvariant()
        : technology.BonusGood > 0 ? "good_${good}"
        : technology.Wonder > 0 ? "wonder"
        : technology.Spell is not null ? "spell"
        : technology.PortalGood is not null ? "portal_good"
        : technology.GivesSquadSize ? "squad"
        : technology.GivesExpansion ? "expansion"
        : technology.Portrait is not null ? "portrait"
        : technology.Category ?? technology.Opens.FirstOrDefault() ?? $"chapter_{technology.Chapter}";
}
