/*
 * Decides what the player has researched by looking up ids in the research model, except for event
 * buildings, which depend on the player's progress.
 */
using Tessary.Client.Game.Model.Players;
using Tessary.Client.Game.Model.Spells;

namespace Tessary.Client.Game.City.Requirements;

public sealed class CityResearchDataProvider(ICityEntityConfigResearchModel model, IOwnPlayerModelDataProvider ownPlayer)
    : ICityResearchDataProvider
{
    /// <summary>
    /// An event building of chapter 5 counts as researched from section index 5 on, whatever the
    /// model says about its id.
    /// </summary>
    public bool IsEntityResearched(ICityEntityConfig config) => config.IsEventBuilding
        ? ownPlayer.TechnologySectionIndex >= config.UpgradeRequirements.Chapter
        : model.IsResearched(config.Id);

    public string? GetTechnologyId(ICityEntityConfig config) => null;

    public bool IsSpellResearched(ISpell spellConfig) => model.IsResearched(spellConfig.Id);

    /// <summary>
    /// Products are looked up by the name of their revenue resource, or by null if they have none.
    /// </summary>
    public bool IsPortalProductionUnlocked(IEntityProduct? product) =>
        model.IsResearched(product?.RevenueResource?.Type.ToString());

    public bool IsIdUnlocked(string? id) => model.IsUnlocked(id);
}
