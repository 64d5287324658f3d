using Tessary.Client.Engine.Ui.Dialogs.Windows;
using Tessary.Client.Engine.Ui.Lists;
using Tessary.Client.Game.Buildings.Configs;
using Tessary.Client.Game.Quests;

namespace Tessary.Client.Game.City.BuildMenu;

/// <summary>A row of build cards that scrolls sideways.</summary>
public sealed class BuildingSlotScrollMediator : AbstractContent
{
    [Wired] private readonly RecyclerScrollview list = null!;
    [Wired] private readonly Template cardTemplate = null!;
    [Wired] private readonly Image adviser = null!;
    [Inject] private readonly IQuestSpriteResolver figures = null!;

    private CardAdapter adapter = null!;

    public void SetBuildingSlotConfigs(List<BuildingSlotConfiguration> configs, CityEntityCategory category)
    {
        adapter.UpdateData(configs);
        adviser.Sprite =
            category == CityEntityCategory.Military ? figures.GetGeneralQuestGiverBody() : figures.GetBuilderQuestGiverBody();
        var opensAtNewest = category == CityEntityCategory.Wealth || category == CityEntityCategory.Races;
        ScrollTo(opensAtNewest ? configs.FindLastIndex(card => !card.ShouldShowLock) - 2 : 0);

        // Shows the adviser if the cards leave enough space beside them.
        adviser.Node.SetActive(list.ViewPortWidth - list.GetContentSizeWithoutPadding() >= adviser.Node.Size.X);
    }

    /// <summary>Updates the cards without moving the list or turning a card that the player may be reading.</summary>
    public void Renew(List<BuildingSlotConfiguration> configs)
    {
        adapter.IsRenewing = true;
        adapter.UpdateData(configs);
        adapter.IsRenewing = false;
    }

    public void SetListScrollPositionToBuilding(List<BuildingSlotConfiguration> configs, string buildingId) =>
        ScrollTo(configs.FindIndex(card => card.CityEntityConfig.BaseEntityName == buildingId) - 1);

    protected override void SetupUI() => list.SetAdapter(adapter = new CardAdapter(cardTemplate, Container));

    private void ScrollTo(int index)
    {
        list.StopScrolling();
        list.SetPosition(Math.Max(index, 0));
    }

    private sealed class CardAdapter(Template template, Container container)
        : AbstractTemplateBasedViewAdapter<BuildingSlotConfiguration, BuildingSlot>(template, null)
    {
        public bool IsRenewing { get; set; }

        protected override Node InstantiateObject(Template rowTemplate, int viewType) => container.Instantiate(rowTemplate, null);

        protected override void SetViewData(BuildingSlot view, BuildingSlotConfiguration data) => view.UpdateUI(data, IsRenewing);

        // Identifies a card by its building and its button's text, because the data objects are often created anew.
        protected override void TellTopic(Node view, BuildingSlotConfiguration data) =>
            Topic.Set(view, (data.CityEntityConfig.Id, data.ButtonConfig?.ButtonText));
    }
}
