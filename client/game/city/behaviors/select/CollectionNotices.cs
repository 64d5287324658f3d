using Tessary.Client.Game.City.Views;
using Tessary.Client.Game.City.Views.Blimps;
using Tessary.Client.Game.Hud.Sounds;
using Tessary.Client.Game.Resources;
using Tessary.Client.Game.Resources.Infos;

namespace Tessary.Client.Game.City.Behaviors.Select;

/// <summary>
/// Shows a notice above a building when the player collects its products: the collected resources, or that the storage is full.
/// </summary>
public sealed class CollectionNotices(
    ShowResourcesBlimpCommand show, IBlimpCityEntityFactory blimps, IResourceInfoFactory infos, PlayButtonSoundCommand playSound)
{
    public void ShowStorageFull(CityEntityView view)
    {
        show.Execute(blimps.GetSimpleTextBlimpForCityEntity(view, this._("Not enough storage capacity")));
        playSound.Execute(ButtonClickType.REFUSED);
    }

    public void ShowAmounts(CityEntityView view, IEnumerable<Resource> amounts) => show.Execute(blimps.GetBlimpForResources(
        view, [.. amounts.Select(
            amount => infos.CreateResourceInfoForBlimpWithResourceTypeAndValue(amount.Type, amount.Value))]));

    public void ShowKind(CityEntityView view, Resource resource) =>
        show.Execute(blimps.GetBlimpForResourceWithoutValue(view, resource));
}
