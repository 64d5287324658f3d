/*
 * Looks up the set of a building config and fills the title and bonuses, or hides title, bonuses
 * and chain icon if there is no set. Each of these views may be left unwired and is then skipped.
 */
using Tessary.Client.Game.Buildings.Configs;
using Tessary.Client.Game.Resources.Infos;

namespace Tessary.Client.Game.Buildings.Sets;

/// <summary>Shows the name and the bonuses of the set that a building belongs to.</summary>
public sealed class SetViews : Component
{
    [Wired] private readonly SetTitleView? title;
    [Wired] private readonly SetBonusView? setBonuses;
    [Wired] private readonly Node? chainIcon;
    [Wired] private readonly bool showHelp;

    private ISetBuildingsDataProvider sets = null!;
    private IResourceInfoDataProvider infos = null!;

    public void SetupViews(ICityEntityConfig config)
    {
        var set = sets.GetBuildingSet(config);
        UpdateVisibility(set is not null);
        if (set is null)
            return;
        title?.SetTitle(set.Name);
        var bonuses = infos.GetResourceInfoForBuildingSet(config, 0);
        // UpdateVisibility has just shown the bonus view, so a set without bonuses has to hide it
        // again here. The title and chain icon stay visible.
        setBonuses?.Node.SetActive(bonuses.Count > 0);
        if (bonuses.Count == 0)
            return;
        // A config has no neighbours to count, so the full number is passed and each bonus appears
        // as reached: with 3 bonuses, indexes 0 to 2 are all below 3.
        setBonuses?.Setup(bonuses, bonuses.Count);
        setBonuses?.ShowHelpButton(showHelp);
    }

    public void UpdateVisibility(bool show)
    {
        title?.Node.SetActive(show);
        setBonuses?.Node.SetActive(show);
        chainIcon?.SetActive(show);
    }

    /// <summary>
    /// Has to run before SetupViews, which uses both providers.
    /// </summary>
    [Inject]
    private void Initialize(ISetBuildingsDataProvider setBuildings, IResourceInfoDataProvider resourceInfos)
    {
        sets = setBuildings;
        infos = resourceInfos;
    }
}
