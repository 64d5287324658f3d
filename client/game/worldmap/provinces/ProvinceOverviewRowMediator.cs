/*
 * Binds one row of the province list to a province. Setup may run many times on the same row, so
 * it sets or resets each element and leaves nothing from the province shown before.
 */
using Tessary.Client.Game.Hud.Tooltips;
using Tessary.Client.Game.Resources;

namespace Tessary.Client.Game.WorldMap.Provinces;

/// <summary>
/// Shows a province's difficulty and its type of goods, such as marble. For a scouted province, also shows the player's progress.
/// </summary>
public sealed class ProvinceOverviewRowMediator : Component
{
    [Wired] private readonly Text difficultyNameText = null!, provinceNameText = null!, progressText = null!;
    [Wired] private readonly TextTooltip difficultyTooltip = null!;
    [Wired] private readonly Button goToProvinceButton = null!;
    [Wired] private readonly Image goodsImage = null!;

    [Inject] private readonly IResourceSpriteResolver resourceSprites = null!;
    [Inject] private readonly IResourceModelDataProvider resources = null!;
    [Inject] private readonly IProvinceDifficultyModelGetter difficulties = null!;

    public void Setup(IWorldMapProvince province, Action<IWorldMapProvince> onTap)
    {
        // Without this, a reused row would also report a tap for its earlier provinces.
        goToProvinceButton.RemoveAllListeners();
        goToProvinceButton.Clicked += () => onTap(province);
        // The type must name a resource here, because the result is used without a null check.
        var good = ResourceType.GetResourceTypeForString(province.Type)!;
        goodsImage.Sprite = resourceSprites.GetSpriteForResource(good);
        provinceNameText.Text = this._("Province of %s", resources.GetResourceNameForResourceType(good));
        progressText.Text = province is GoodProvince scouted
            ? $"{scouted.NumberOfCompletedEncounters}/{scouted.NumberOfTotalEncounters}"
            : "";

        // Only these two kinds carry a difficulty. An id that the model does not know gives null
        // as well, and the row then shows no title, a white text colour and no tooltip.
        var difficulty = province switch
        {
            GoodProvince { Difficulty: var id } => difficulties.GetProvinceDifficultyById(id),
            IScoutableProvince { Difficulty: var id } => difficulties.GetProvinceDifficultyById(id),
            _ => null,
        };
        difficultyNameText.Text = difficulty?.Title ?? "";
        difficultyNameText.Color = difficulty?.Color ?? Color.White;
        difficultyTooltip.Enabled = difficulty is not null;
        difficultyTooltip.SetParam(difficulty?.Description ?? "");
    }
}
