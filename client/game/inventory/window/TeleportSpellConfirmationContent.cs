using Tessary.Client.Engine.Ui.Dialogs.Windows;
using Tessary.Client.Game.Buildings.Configs;
using Tessary.Client.Game.City.Views;
using Tessary.Client.Game.Resources;

namespace Tessary.Client.Game.Inventory.Window;

/// <summary>Asks the player for confirmation before a teleport spell moves a building to the inventory.</summary>
public sealed class TeleportSpellConfirmationContent : AbstractContent<TeleportSpellConfirmationContent.Parameter>
{
    [Wired] private readonly Text headline = null!, price = null!, spellWarning = null!;
    [Wired] private readonly Image buildingImage = null!;

    [Inject] private readonly ICityEntityTemplateResolver pictures = null!;
    [Inject] private readonly IResourceModelDataProvider resources = null!;

    private Action? onConfirm;

    protected override void UpdateUIWithData(Parameter data)
    {
        onConfirm = data.OnConfirm;
        buildingImage.Sprite = pictures.GetStaticImageForCityEntity(data.CityEntityConfig);
        headline.Text = this._("Do you want to move the %s to your inventory?*", data.CityEntityConfig.Name);
        spellWarning.Node.SetActive(data.IsEnchanted);
        price.Text = this._("This uses up one %s.", resources.GetResourceNameForResourceType(ResourceType.TELEPORT_SPELL));
    }

    [Callable]
    private void Confirm()
    {
        Close();
        onConfirm?.Invoke();
    }

    public readonly record struct Parameter(ICityEntityConfig CityEntityConfig, Action OnConfirm, bool IsEnchanted = false);
}
