/*
 * Queues a dialog about a potion effect when the number of research diplomas is updated.
 * OnResourcesUpdate starts this, but only in the tech tree and with the cauldron feature unlocked.
 * If the potion effects are loaded, Announce runs at once; if not, isWaitingForEffects keeps the
 * announcement pending until the effects signal arrives. Announce collects the data for the dialog
 * and gives up if a needed part is missing.
 */
using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Game.Quests;
using Tessary.Client.Game.Research;
using Tessary.Client.Game.Research.Features;
using Tessary.Client.Game.Research.Tree;
using Tessary.Client.Game.Resources;
using Tessary.Client.Game.Rewards.Screens;
using Tessary.Client.Game.Spire.Cauldron;

namespace Tessary.Client.Game.Rewards;

/// <summary>In the tech tree, shows which potion effect the player has unlocked with a new research diploma.</summary>
public sealed class ResearchDiplomaController(
    IFeatureModelDataProvider features, IResourceModelDataProvider resources, ICauldronDataProvider cauldron,
    IPotionEffectDataProvider potionEffects, ICauldronBasicValuesConfigModelGetter cauldronValues,
    IQuestSpriteResolver questSprites, ITechTreeViewModel techTreeView, ITechTreeModelDataProvider techTree,
    IGameStateModelDataProvider gameStates, OpenDialogAsQueuedCommand openDialogAsQueued) : QuorController
{
    /// <summary>
    /// With 2 diplomas Announce stops; with 3 it goes on to look up an effect.
    /// </summary>
    private const int LastWithoutPotionEffect = 2;

    /// <summary>
    /// True from a diploma update until the potion effects are there. Without it, an effects update
    /// with no new diploma would open the dialog.
    /// </summary>
    private bool isWaitingForEffects;

    /// <summary>
    /// Drops a pending announcement, so that effects which arrive later do not open its dialog.
    /// </summary>
    protected override void Invalidate() => isWaitingForEffects = false;

    [Inject]
    private void Listen(ResourcesUpdateSignal resourcesUpdated, CauldronPotionEffectsUpdatedSignal effectsUpdated)
    {
        Subscribe(resourcesUpdated, OnResourcesUpdate);
        Subscribe(effectsUpdated, () =>
        {
            // The signal alone is not enough: an announcement must be pending and the effects must
            // be loaded.
            if (isWaitingForEffects && potionEffects.AreAvailablePotionEffectsLoaded())
                Announce();
        });
    }

    private void OnResourcesUpdate(IReadOnlyCollection<ResourceType> updated)
    {
        // Returning here leaves isWaitingForEffects as it is, so an update of some other resource
        // does not cancel a pending announcement.
        if (gameStates.CurrentGameStateId != GameStateId.TechTree || !features.IsFeatureUnlocked(FeatureId.CAULDRON)
            || !updated.Contains(ResourceType.RESEARCH_DIPLOMAS))
        {
            return;
        }

        // The announcement shows the potion effect that the new research diploma unlocks. The potion effects may arrive from the
        // server after the diploma.
        isWaitingForEffects = !potionEffects.AreAvailablePotionEffectsLoaded();
        if (!isWaitingForEffects)
            Announce();
    }

    private void Announce()
    {
        // Cleared first, so that the early returns below end the wait too.
        isWaitingForEffects = false;
        var diplomas = resources.GetResourceByType(ResourceType.RESEARCH_DIPLOMAS);
        if (diplomas <= LastWithoutPotionEffect
            || potionEffects.GetPotionEffectForResearchDiplomas(diplomas) is not { } effect
            || techTreeView.GetSelectedTechnology()?.Id is not { } technology)
        {
            return;
        }

        // Unlike the cases above, missing base values are reported before the announcement is
        // dropped.
        if (cauldronValues.CauldronBasicValues is not { } values)
        {
            ErrorTracking.RecordException(
                "NoCauldronBaseValues", "CauldronBasicValues is null - perhaps there is no cauldron in the near future");
            return;
        }

        var giver = cauldron.GetCauldronQuestGiver();
        // The condition uses the technology id captured above, so it still tests that technology
        // if the player selects another one meanwhile. It holds only once that technology is paid.
        openDialogAsQueued.Execute(
            DialogConstants.DiplomaRewardScreen,
            new ResearchDiplomaRewardScreenInfo(
                questSprites.GetQuestGiverPortrait(giver?.Id), giver?.Name, diplomas, effect,
                values.ConversionReductionBase),
            arePrerequisitesMet: () => techTree.GetTechnologyWithId(technology)?.Progress.IsPaid == true);
    }
}
