/*
 * Fills the Mystical Object's tooltip with its weighted random rewards, followed by extra rewards
 * from active effects. Init looks up one catalyst effect and one relic effect, and AddRow turns
 * each into a row that names the building behind it.
 */
using System.Globalization;
using Tessary.Client.Engine.Ui.Tooltips;
using Tessary.Client.Game.Buildings.Effects;
using Tessary.Client.Game.Buildings.Tooltips;
using Tessary.Client.Game.City.Map;
using Tessary.Client.Game.Resources;

namespace Tessary.Client.Game.Rewards.Tooltips;

/// <summary>Lists the possible rewards of the Mystical Object, a chest that the player earns by crafting.</summary>
public sealed class MysticalObjectTooltipContentMediator : TooltipContentWithParamMediator<SimpleWeightedRewardTooltip.Parameter>
{
    [Wired] private readonly Text title = null!;
    [Wired] private readonly WeightedRewardTooltipComponent rewards = null!;
    [Wired] private readonly Node effectContainer = null!;
    [Wired] private readonly Template effectRow = null!;

    [Inject] private readonly IEffectsModelDataProvider effects = null!;
    [Inject] private readonly IResourceModelDataProvider resources = null!;
    [Inject] private readonly ICityModelDataProvider city = null!;

    public override void Init(SimpleWeightedRewardTooltip.Parameter parameter)
    {
        rewards.SetupRandomRewards(parameter.RewardChances);
        title.Text = parameter.Title;
        // Only the first effect of each kind is looked up, so at most one catalyst row and one
        // relic row appear.
        var catalysts = effects.GetFirstEffect(EffectActionName.COMBINING_CATALYST_IN_MYSTICAL_OBJECT);
        if (catalysts is not null)
            AddRow(catalysts, resources.GetResourceNameForResourceType(ResourceType.COMBINING_CATALYST_CURRENCY));
        var relics = effects.GetFirstEffect(EffectActionName.RELICS_PER_MYSTICAL_OBJECT);
        if (relics is not null)
            AddRow(relics, this._("AW|Random Boosted Relics"));
        // Hides the whole section when neither effect exists.
        effectContainer.SetActive(catalysts is not null || relics is not null);
    }

    private void AddRow(IEffect effect, string name)
    {
        // The owner id is text but the city looks up entities by number: "42" becomes 42, while
        // "abc" is reported and adds no row.
        if (!int.TryParse(effect.OwnerId, CultureInfo.InvariantCulture, out var owner))
        {
            ErrorTracking.RecordException(
                "UndefinedOwnerId", $"OwnerId '{effect.OwnerId}' for effect '{effect.Name}' could not be parsed");
            return;
        }

        // A row needs both the effect's metadata and a building found in the city; otherwise it is
        // left out without a report.
        if (effect.Config.EffectMetaData is { } metaData && city.GetEntityById(owner) is { } building)
        {
            // The given name is set as the row's title, so it describes the reward gained.
            Container.Instantiate<EffectConfigTooltipRowMediator>(effectRow, effectContainer).Setup(
                new EffectConfigMetadataTooltipRow(metaData) { Title = name }, effect.ConfigId, building.CityEntityConfig);
        }
    }
}
