/*
 * Connects the shared research view to one of the player's own wonders. Opening first ends any
 * help for another player, then hands the entity, its phase and the player's own id to the
 * research view. Later phase updates of the same wonder are passed on, and the content closes once
 * there is no research phase.
 */
using Tessary.Client.Engine.Ui.Dialogs.Windows;
using Tessary.Client.Game.Buildings.Entities;
using Tessary.Client.Game.Buildings.Wonders.Help;
using Tessary.Client.Game.Social.Players;

namespace Tessary.Client.Game.Buildings.Wonders.Panel;

/// <summary>The research tab of the player's own wonder.</summary>
public sealed class AncientWonderOwnResearchMediator : AbstractContent<ICityEntity>
{
    [Wired] private readonly AncientWonderResearchMediator research = null!;

    [Inject] private readonly IAncientWondersDataProvider wonders = null!;
    [Inject] private readonly IAWHelpModelManipulator help = null!;
    [Inject] private readonly IOwnPlayerModelDataProvider player = null!;

    protected override void UpdateUIWithData(ICityEntity entity)
    {
        help.DisableHelpingOption();
        // Must be set before SetAWData, which passes it on. IsEntityValid also compares later
        // phase updates with it.
        research.AncientWonderEntityConfig = entity.CityEntityConfig;
        if (wonders.GetResearchPhase(entity.CityEntityConfig.BaseEntityName) is not { } phase)
        {
            ErrorTracking.Log(
                "Closing AncientWonderOwnResearchMediator because ancientWonderResearchMediator.AncientWonderEntityConfig "
                + $"{entity} for own player not in ResearchPhase.");
            Close();
            return;
        }

        // With the player's own id, the research view applies no help limit and offers no free
        // fellowship points.
        research.SetAWData(entity, phase, player.Id);
        // SetAWData does not draw the bar or the spend buttons, so UpdateUI has to follow it.
        if (!research.UpdateUI())
            Close();
    }

    [Inject]
    private void Initialize(PhaseUpdatedSignal phaseUpdated) => Subscribe(phaseUpdated, baseName =>
    {
        // Closes the window if the wonder is no longer in its research phase.
        if (ParentMediator?.DialogData.IsClosing == false && research.IsEntityValid(baseName)
            && !research.UpdateWithPhase(wonders.GetPhase(baseName) as IResearchPhase))
            Close();
    });
}
