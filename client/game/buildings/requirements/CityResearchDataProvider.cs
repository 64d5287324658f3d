using Tessary.Client.Game.Inventory.Spells;
using Tessary.Client.Game.Social.Players;

namespace Tessary.Client.Game.Buildings.Requirements;

public sealed class CityResearchDataProvider(ICityEntityConfigResearchModel model, IOwnPlayerModelDataProvider ownPlayer)
    : ICityResearchDataProvider
{
    public bool IsEntityResearched(ICityEntityConfig config) => config.IsEventBuilding
        ? ownPlayer.TechnologySectionIndex >= config.UpgradeRequirements.Chapter
        : model.IsResearched(config.Id);

    public string? GetTechnologyId(ICityEntityConfig config) => null;

    public bool IsSpellResearched(ISpell spellConfig) => model.IsResearched(spellConfig.Id);

    public bool IsPortalProductionUnlocked(IEntityProduct? product) =>
        model.IsResearched(product?.RevenueResource?.Type.ToString());

    public bool IsIdUnlocked(string? id) => model.IsUnlocked(id);
}
