using Tessary.Client.Game.Buildings.Effects;
using Tessary.Client.Game.City;
using Tessary.Client.Game.City.Behaviors.Select;
using Tessary.Client.Game.City.Views;
using Tessary.Client.Game.Resources;

namespace Tessary.Client.Game.Social.Help;

/// <summary>If the main hall holds coins from neighbours but the storage is full, selects the hall and shows a notice.</summary>
public sealed class SelectMainHallIfStorageIsFullAndHasNHBehaviour(
    CitySelectEntityCommand select, IEffectsModelDataProvider effects, IResourceModelDataProvider resources,
    CollectionNotices notices) : SelectEntityBehavior(select)
{
    public override void Execute(CityEntityView view)
    {
        if (!effects.HasEffectOnEntity(EffectActionName.UNLIMITED_HELP, view.CityEntity.Id)
            || !resources.IsCapReached(ResourceType.MONEY))
            return;
        notices.ShowStorageFull(view);
        base.Execute(view);
    }
}
