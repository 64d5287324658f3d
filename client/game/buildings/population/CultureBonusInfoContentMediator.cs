using Tessary.Client.Engine.Ui.Tooltips;
using Tessary.Client.Engine.Ui.Tooltips.Rows;
using Tessary.Client.Game.Research.Features;
using Tessary.Client.Game.Resources;
using Tessary.Client.Game.Resources.Infos;

namespace Tessary.Client.Game.Buildings.Population;

/// <summary>Shows the bonus for spare culture, where the culture comes from, and which resources the bonus increases.</summary>
public sealed class CultureBonusInfoContentMediator : TooltipContentMediator
{
    [Wired] private readonly CultureBonusSlotContainer[] slots = [];
    [Wired] private readonly CultureBonusProgressBarMediator progress = null!;
    [Wired] private readonly TooltipInfoRowView spellBonus = null!, total = null!, required = null!;
    [Wired] private readonly TooltipInfoRowView neighbourlyHelp = null!, available = null!, nextLevel = null!;
    [Wired] private readonly ResourceContainerView boostedResources = null!;

    [Inject] private readonly ICultureModelDataProvider culture = null!;
    [Inject] private readonly CultureUpdatedSignal cultureUpdated = null!;
    [Inject] private readonly IResourceModelDataProvider resources = null!;
    [Inject] private readonly IResourceInfoFactory infos = null!;
    [Inject] private readonly IFeatureModelDataProvider features = null!;

    public override void Init()
    {
        Subscribe(cultureUpdated, UpdateCulture);
        UpdateCulture();
        ResourceType[] always = [ResourceType.MONEY, ResourceType.SUPPLIES];
        var unlocked = resources.GetResourceSet(ResourceSetId.CULTURE_BOOSTED_RESOURCES)
            .Where(type => features.IsFeatureUnlocked(FeatureId.GetFeatureIdById(type.GetName())));
        boostedResources.SetResourceInfos(
            [.. always.Union(unlocked).Select(type => infos.CreateSimpleResourceInfoForResource(type, ""))]);
    }

    private static void ShowIfAny(TooltipInfoRowView row, int value, string? text = null)
    {
        row.Node.SetActive(value > 0);
        row.SetValue(text ?? value.ToString());
    }

    private void UpdateCulture()
    {
        foreach (var (level, slot) in slots.Index())
            slot.Setup(culture.GetCultureBonusPercentageByLevel(level), level == culture.CultureLevel);
        ShowIfAny(spellBonus, culture.CultureEffectSpellBonus, culture.CultureEffectSpellBonus.AsPercentageAmount(useSign: true));
        ShowIfAny(total, culture.TotalCulture);
        ShowIfAny(required, culture.RequiredCulture);
        ShowIfAny(neighbourlyHelp, culture.NeighbourlyHelpCultureBonus);
        ShowIfAny(nextLevel, culture.NeededCultureForNextBonusLevel);
        available.SetValue(culture.AvailableCulture.ToString());
        progress.InitProgressBar();
    }
}
