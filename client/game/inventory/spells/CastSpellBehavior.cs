/*
 * Handles a click on a building while a spell is selected. Execute checks the click and then calls
 * CastSpell, directly or as the callback of the teleport dialog. CastSpell collects the position
 * and the earnings, runs the cast command, and only then shows the blimp, sound and summon effect.
 * GetBlimp builds the rows from the challenge, the mana effect and the goods effects.
 */
using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Game.Buildings.Effects;
using Tessary.Client.Game.Buildings.Entities;
using Tessary.Client.Game.City.Behaviors;
using Tessary.Client.Game.City.Modes;
using Tessary.Client.Game.City.Views;
using Tessary.Client.Game.City.Views.Blimps;
using Tessary.Client.Game.City.Views.Effects;
using Tessary.Client.Game.Events.Challenges;
using Tessary.Client.Game.Hud.Sounds;
using Tessary.Client.Game.Inventory.Window;
using Tessary.Client.Game.Resources;
using Tessary.Client.Game.Resources.Infos;

namespace Tessary.Client.Game.Inventory.Spells;

/// <summary>
/// Casts the selected spell on a building, and shows what the player earns. A teleport spell must be confirmed first.
/// </summary>
public sealed class CastSpellBehavior(
    ICityActionStateDataProvider actionState, CastSpellOnBuildingCommand castSpellOnBuilding, OpenDialogCommand openDialog,
    ShowResourcesBlimpCommand showBlimp, IBlimpCityEntityFactory blimps, IChallengeEventDataProvider challenges,
    IResourceInfoFactory infos, ICityEntitiesModelDataProvider city, IEffectConfigModelDataProvider effectConfigs,
    IEffectsModelDataProvider effects, ISpellsModelDataProvider spells, PlayButtonSoundCommand playSound) : ISelectBehavior
{
    private const float BelowBubble = 0.6f;

    public void Execute(CityEntityView view)
    {
        // The click does nothing unless the building allows interaction, its bubble is clickable
        // and a spell is selected.
        if (view.CityEntity.IsInteractionDisabled || view.Bubble is not { IsClickable: true }
            || actionState.SelectedSpell is not { } item)
            return;
        // The callback keeps the item from this click, so a later change of the selection doesn't
        // alter which spell is cast.
        if (item.Spell.SpellResourceType == ResourceType.TELEPORT_SPELL)
            openDialog.Execute(
                DialogConstants.TeleportConfirmationConfirmation,
                new TeleportSpellConfirmationContent.Parameter(
                    view.CityEntity.CityEntityConfig, () => CastSpell(view, item), spells.HasActiveSpells(view.CityEntity)));
        else
            CastSpell(view, item);
    }

    // Reads the position before casting the spell, because a teleport removes the building and its view.
    private void CastSpell(CityEntityView view, ISpellItem item)
    {
        // The teleport callback runs later, when the view may already be gone; then nothing is
        // cast.
        if (view.IsDestroyed)
            return;
        // Uses the building's center if there is no bubble. A bubble at height 5 puts the effect
        // at 4.4.
        var place = (view.Bubble?.Node.Position ?? view.Center) - new Vector2(0, BelowBubble);
        var notice = GetBlimp(view, item.Spell);
        Stage.Current.Get<EventSystem>().IgnoreRepeatedClicks();
        castSpellOnBuilding.Execute(item.Spell, view.CityEntity);
        showBlimp.Execute(notice);
        playSound.Execute(ButtonClickType.SPELL);
        EffectManager.Instance?.SpawnSummonEffect(place);
    }

    private IResourcesBlimpData GetBlimp(CityEntityView view, ISpell spell)
    {
        // The first row shows the spell itself, with no amount.
        List<IResourceInfo> rows = [infos.CreateSimpleResourceInfoForResource(spell.SpellResourceType, "")];
        // Medals need both a challenge slot for this spell and a challenge that currently shows
        // earnings.
        if (challenges.GetSpellSlot(spell) is { } slot && challenges.ShouldShowEarningMedals())
            rows.Add(Row(ResourceType.CHALLENGE_EVENT_MEDALS, slot.Medals));
        if (effects.HasEffect(EffectActionName.MANA_PER_SPELL_USAGE))
        {
            var mana = effects.GetEffectFactor(EffectActionName.MANA_PER_SPELL_USAGE);
            rows.Add(infos.CreateSimpleResourceInfoForResource(ResourceType.MANA, mana.AsFormattedAmount()));
        }

        if (spell.SpellResourceType == ResourceType.PET_FOOD)
            rows.AddRange(GoodsPerSpellUsage());
        return blimps.GetBlimpForResources(view, rows);
    }

    /// <summary>
    /// Each building's value loses its fraction and counts in full for every target: 12.75 with two
    /// targets gives 12 of each, while 0.9 becomes 0 and is left out. Every entry of the resulting
    /// collection becomes one row.
    /// </summary>
    private IEnumerable<IResourceInfo> GoodsPerSpellUsage() =>
        from config in effectConfigs.GetEffectConfigsByName(EffectActionName.GOODS_PER_SPELL_USAGE)
        where HasTargets(config)
        from gain in new ResourceCollection(
            from building in city.GetCityEntitiesForBaseName(config.ProxyBuildingId)
            let value = (int)GetEffectValueForBuilding(building, config)
            where value != 0
            from target in config.Targets
            select new Resource(ResourceType.GetResourceTypeForString(target), value))
        select Row(gain.Type, gain.Value);

    /// <summary>
    /// Also reports a config without targets, which is then skipped so that the other configs still
    /// yield their goods.
    /// </summary>
    private static bool HasTargets(IEffectConfig config)
    {
        if (config.Targets.Count > 0)
            return true;
        ErrorTracking.RecordException("SpellTargetNull", $"Targets is null for effect {config.EffectName.Name}");
        return false;
    }

    /// <summary>
    /// A building counts only while it is connected and owns the effect. Otherwise the result is 0,
    /// which GoodsPerSpellUsage filters out.
    /// </summary>
    private float GetEffectValueForBuilding(ICityEntity entity, IEffectConfig config) =>
        entity.IsConnected && effects.GetEffectByOwner(config.EffectName, entity.Id) is not null
            ? config.GetFactorByLevelAndStage(entity.CityEntityConfig.Level, entity.CityEntityConfig.EvolveStage)
            : 0;

    private IResourceInfo Row(ResourceType type, int amount) => infos.CreateSimpleResourceInfoForResource(
        type, amount.AsFormattedAmount());
}
