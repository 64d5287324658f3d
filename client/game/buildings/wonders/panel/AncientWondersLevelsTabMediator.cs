/*
 * Builds one row per level of a wonder and hands the rows to a recycling list. The entity supplies
 * the config, which determines the title, the picture, the level reached and the scroll position.
 * It need not be a built wonder: one that the player lacks still gets the full list, with nothing
 * marked as reached.
 */
using Tessary.Client.Engine.Ui.Dialogs.Windows;
using Tessary.Client.Engine.Ui.Lists;
using Tessary.Client.Game.Buildings.Configs;
using Tessary.Client.Game.Buildings.Entities;
using Tessary.Client.Game.City.Views;

namespace Tessary.Client.Game.Buildings.Wonders.Panel;

/// <summary>Shows all levels of a wonder side by side. The list is scrolled to the level that the player has reached.</summary>
public sealed class AncientWondersLevelsTabMediator : AbstractContent<ICityEntity>
{
    [Wired] private readonly Image ancientWonderBackgroundImage = null!;
    [Wired] private readonly RecyclerScrollview list = null!;
    [Wired] private readonly Template levelItemTemplate = null!;

    [Inject] private readonly IAncientWondersDataProvider wonders = null!;
    [Inject] private readonly ICityEntityConfigsModelDataProvider configs = null!;
    [Inject] private readonly ICityEntityTemplateResolver pictures = null!;

    protected override void UpdateUIWithData(ICityEntity entity)
    {
        var config = entity.CityEntityConfig;
        SetWindowTitle(config.Name);
        ancientWonderBackgroundImage.Sprite = pictures.GetStaticImageForCityEntity(config);
        // A config has a level even when the wonder is not built, so ownership decides whether
        // that level counts. An unbuilt wonder gives 0, which is below the first row's level 1.
        var reached = wonders.HasAncientWonder(config) ? config.Level : 0;
        List<AncientWonderLevelsViewData> rows = [];
        // Walks upwards from level 1 until the provider has no config for the next level. With
        // configs for levels 1 to 3, the lookup for 4 returns null and the list has three rows.
        for (var level = wonders.GetAncientWonderAtLevel(config, 1); level
            is not null; level = wonders.GetAncientWonderAtLevel(config, level.Level + 1))
            rows.Add(new AncientWonderLevelsViewData(level, reached, configs.IsMaxLevel(level)));
        list.SetAdapter(new AncientWonderLevelsScrollViewAdapter(levelItemTemplate, rows, Container));
        // Levels count from 1 and rows from 0, so level 5 is at position 4.
        list.SetPosition(config.Level - 1);
    }

    private sealed class AncientWonderLevelsScrollViewAdapter(
        Template template, IEnumerable<AncientWonderLevelsViewData> data, Container container)
        : AbstractTemplateBasedViewAdapter<AncientWonderLevelsViewData, AncientWonderLevelsView>(template, data)
    {
        protected override Node InstantiateObject(Template rowTemplate, int viewType) => container.Instantiate(rowTemplate, null);

        protected override void SetViewData(AncientWonderLevelsView view, AncientWonderLevelsViewData data) => view.Setup(data);
    }
}
