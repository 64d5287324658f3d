/*
 * Connects the shared research view to a wonder of the player who is being helped. On opening, it
 * takes the owner, the phase and the map id from the help model and hands them to the research
 * view. Phase and model signals then lead to Refresh, which passes on the current phase. The
 * window closes if the owner is missing or the wonder is not in a research phase.
 */
using Tessary.Client.Engine.Ui.Dialogs.Windows;
using Tessary.Client.Game.Buildings.Configs;
using Tessary.Client.Game.Buildings.Entities;
using Tessary.Client.Game.Buildings.Wonders.Help;
using Tessary.Client.Game.City.Grid;

namespace Tessary.Client.Game.Buildings.Wonders.Panel;

/// <summary>The window in which the player gives knowledge points to another player's wonder.</summary>
public sealed class AncientWonderOtherResearchMediator : AbstractContent<ICityEntityConfig>
{
    [Wired] private readonly AncientWonderResearchMediator research = null!;

    [Inject] private readonly IAWHelpModelDataProvider help = null!;

    protected override void UpdateUIWithData(ICityEntityConfig config)
    {
        // Must come before SetAWData, which passes this config on to the rune shard view.
        research.AncientWonderEntityConfig = config;
        if (help.GetCurrentPlayer() is not { Player: { } owner } helped)
        {
            ErrorTracking.RecordException(
                "OtherPlayerModelAWwasNull", "When opening the other player kp investing screen the other player was null");
            Close();
            return;
        }

        if (helped.GetPhase(config) is not IResearchPhase phase)
        {
            ErrorTracking.Log(
                "Closing AncientWonderOtherResearchMediator because ancientWonderResearchMediator.AncientWonderEntityConfig "
                + $"{config.Id} for player {owner.Id} not in ResearchPhase.");
            Close();
            return;
        }

        var entity = new OthersEntity(config, helped.GetCityEntityId(config));
        research.SetAWData(entity, phase, owner.Id);
        SetWindowTitle(config.Name);
        if (!research.UpdateUI())
            Close();
    }

    [Inject]
    private void Initialize(PhaseUpdatedSignal phaseUpdated, AwHelpOtherPlayerModelChangedSignal modelChanged)
    {
        Subscribe(phaseUpdated, baseName =>
        {
            // Skips updates of other wonders. The model signal below has no such filter, because
            // it stands for a change of all cards.
            if (research.IsEntityValid(baseName))
                Refresh();
        });
        Subscribe(modelChanged, _ => Refresh());
    }

    private void Refresh()
    {
        // Does nothing before a config is set, while the dialog is closing or without a parent,
        // since null == false is not true. A phase of another kind becomes null in the cast, so
        // UpdateWithPhase returns false and the window closes.
        if (research.AncientWonderEntityConfig is { } config && ParentMediator?.DialogData.IsClosing == false
            && !research.UpdateWithPhase(help.GetPhase(config) as IResearchPhase))
            Close();
    }

    /// <summary>
    /// Carries the map id from the help model, which is 0 if the model has no card for the config.
    /// </summary>
    private sealed class OthersEntity(ICityEntityConfig config, int id) : FakeCityEntity(config, new GridPosition(0, 0))
    {
        public override int Id => id;
    }
}
