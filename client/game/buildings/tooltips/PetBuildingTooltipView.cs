/*
 * Fills the pet tooltip from a single building config. Init writes the header, chapter, size and
 * provided resources itself, then calls ShowFeedingEffect and ShowProducts for the two sections
 * built from row templates. The texts and sprites come from providers that the injected Initialize
 * stores, so it has to run before Init. Sections and icons without data are hidden instead of
 * being left empty.
 */
using Tessary.Client.Engine.Ui.Tooltips.Rows;
using Tessary.Client.Game.Buildings.Configs;
using Tessary.Client.Game.Buildings.Evolving;
using Tessary.Client.Game.Hud.Tooltips;
using Tessary.Client.Game.Research;
using Tessary.Client.Game.Resources;
using Tessary.Client.Game.Resources.Infos;

namespace Tessary.Client.Game.Buildings.Tooltips;

/// <summary>A tooltip about one stage of a pet: what the pet provides, what it produces and what feeding it does.</summary>
public sealed class PetBuildingTooltipView : Component
{
    private const int ProductsPerRow = 2;

    [Wired]
    private readonly Text buildingName = null!, chapterNameText = null!, populationBenefitText = null!,
        cultureBenefitText = null!, tileSizeRequirementsText = null!, feedingEffectDurationText = null!, productionText = null!;

    [Wired] private readonly Image chapterSprite = null!, populationBenefitSprite = null!;
    [Wired] private readonly Template effectRowTemplate = null!, benefitRowTemplate = null!;
    [Wired] private readonly Node effectRowsContainer = null!, benefitContainer = null!, feedingEffectSection = null!;

    private ITechnologySectionSpriteProvider chapterSprites = null!;
    private IResourceInfoFactory infos = null!;
    private IPetBuildingsDataProvider pets = null!;
    private IResearchTechnologySectionConfigsModel chapters = null!;

    public void Init(ICityEntityConfig config)
    {
        buildingName.Text = pets.GetPetBuildingStageHeader(config);
        // The level of the config serves as the chapter index, both for this sprite and for the
        // chapter name below.
        chapterSprite.Sprite = chapterSprites.GetSmallSpriteForSection(config.Level);
        chapterSprite.Node.SetActive(chapterSprite.Sprite is not null);
        // If no chapter has this index, the text is set to null.
        chapterNameText.Text = chapters.GetResearchTechnologySectionConfigByIndex(config.Level)?.Description;
        tileSizeRequirementsText.Text = infos.CreateResourceInfoForTilesSize(config.Width, config.Length, true).InfoText;
        var population = Provided(config, ResourceType.POPULATION);
        populationBenefitText.Text = population.InfoText;
        populationBenefitSprite.Sprite = population.Sprite;
        cultureBenefitText.Text = Provided(config, ResourceType.CULTURE).InfoText;
        ShowFeedingEffect(config);
        ShowProducts(config);
    }

    [Inject]
    private void Initialize(
        ITechnologySectionSpriteProvider sectionSprites, IResourceInfoFactory infoFactory, IPetBuildingsDataProvider petBuildings,
        IResearchTechnologySectionConfigsModel sections)
    {
        chapterSprites = sectionSprites;
        infos = infoFactory;
        pets = petBuildings;
        chapters = sections;
    }

    /// <summary>
    /// Reads the amount of one resource type from the config's provisions and wraps it in an info
    /// that carries both text and sprite.
    /// </summary>
    private IResourceInfo Provided(ICityEntityConfig config, ResourceType type) =>
        infos.CreateResourceInfoForResourceTypeAndValue(type, config.Provisions.Resources.GetValueFor(type));

    /// <summary>
    /// Shows the section only if the pet has a feeding effect. The duration is written even if the
    /// effect has no metadata; in that case no rows are created.
    /// </summary>
    private void ShowFeedingEffect(ICityEntityConfig config)
    {
        var effect = pets.GetPetFeedingEffect(config);
        feedingEffectSection.SetActive(effect is not null);
        if (effect is null)
            return;
        feedingEffectDurationText.Text = pets.GetPetEffectDuration(effect);
        foreach (var row in effect.EffectMetaData is null ? [] : pets.GetPetEffectTooltipRows(effect, config))
        {
            var view = effectRowTemplate.Instantiate(effectRowsContainer).Require<TooltipInfoRowView>();
            // Sets the row's content first, then switches its icon on or off, since a row may come
            // without one.
            view.SetInfoRow(row);
            view.SetIconActive(row.Icon is not null);
        }
    }

    private void ShowProducts(ICityEntityConfig config)
    {
        // Clears the container first, so that products from an earlier call do not stay beside the
        // new ones.
        benefitContainer.RemoveAllChildren();
        var products = infos.CreateResourceInfoListForProducingCityEntity(config, resolveRandomProductions: true);
        // Splits the products into rows of two. Five products give chunks of 2, 2 and 1, with
        // indexes 0, 1 and 2, so the first and third row are dark and the last one holds a single
        // product. Without products no row is created.
        foreach (var (index, pair) in products.Chunk(ProductsPerRow).Index())
        {
            var row = benefitRowTemplate.Instantiate(benefitContainer).Require<DividedTooltipInfoRow>();
            row.SetBackground(useDark: index % 2 == 0);
            Array.ForEach(pair, row.AddInfoElement);
        }

        // The heading depends only on the production policy, so it is set even if there are no
        // products.
        productionText.Text = config.Production.HasPolicy(ProductionPolicy.SWITCHABLE)
            ? this._("PETBUILDING|Switchable Production:")
            : this._("Production:");
    }
}
