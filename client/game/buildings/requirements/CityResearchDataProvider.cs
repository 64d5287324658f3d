using Tessary.Client.Game.Buildings.Configs;
using Tessary.Client.Game.Inventory.Spells;
using Tessary.Client.Game.Social.Players;

namespace Tessary.Client.Game.Buildings.Requirements;

/// <summary>Tells what the player has unlocked by research.</summary>
public interface ICityResearchDataProvider
{
    /// <summary>Event buildings need no technology, but the player must have reached a certain chapter.</summary>
    bool IsEntityResearched(ICityEntityConfig config);

    /// <summary>Always null, because the client does not use this id.</summary>
    string? GetTechnologyId(ICityEntityConfig config);

    bool IsSpellResearched(ISpell spellConfig);

    bool IsPortalProductionUnlocked(IEntityProduct? product);

    bool IsIdUnlocked(string? id);
}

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
