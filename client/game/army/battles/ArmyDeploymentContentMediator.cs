/*
 * Lets the player choose squads against one encounter and start the battle. UpdateUIWithData
 * stores the encounter and creates a deployer that holds the choice; clicks, removals and
 * purchases change that deployer, and UpdateDeployment then redraws the window from it. Fight
 * hands the deployed squads to the spire or the province command, opens the result window and
 * closes this one. The signal handlers tolerate a null encounter, because Initialize subscribes
 * them independently of UpdateUIWithData.
 */
using Tessary.Client.Core.Communication;
using Tessary.Client.Engine.Ui.Buttons;
using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Engine.Ui.Dialogs.Windows;
using Tessary.Client.Game.City.Map;
using Tessary.Client.Game.Shop.Premium;
using Tessary.Client.Game.WorldMap.Encounters;
using Tessary.Client.Game.WorldMap.Tournaments;

namespace Tessary.Client.Game.Army.Battles;

/// <summary>Shows the enemy, and lets the player choose up to five squads for the battle.</summary>
public sealed class ArmyDeploymentContentMediator : AbstractContent<IEncounter>, IRequestCallback
{
    /// <summary>
    /// Indexed by the OrderIndex of a unit's class, so the order of the wired slots decides which
    /// class appears where.
    /// </summary>
    [Wired] private readonly DeploySlotView[] armySlots = [];
    [Wired] private readonly DeployedUnitSlotMediator[] deployedSquadViews = [];
    [Wired] private readonly WaveBattleEnemyMediator waveEnemies = null!;
    [Wired] private readonly BattleEnemyView singleEnemy = null!;
    [Wired] private readonly Text ownSquadSize = null!, choiceHint = null!;
    [Wired] private readonly BuildingSwitchView buildingSwitchView = null!;
    [Wired] private readonly BlockingSpinner blocker = null!;
    [Wired] private readonly ButtonComponent fightButton = null!;
    [Wired] private readonly UnitInfoTooltip unitInfoTooltip = null!;

    [Inject] private readonly IArmyModelDataProvider army = null!;
    [Inject] private readonly ISquadSizeDataProvider squadSizes = null!;
    [Inject] private readonly ICityModelDataProvider city = null!;
    [Inject] private readonly IEncountersModelDataProvider encounters = null!;
    [Inject] private readonly IPremiumHandler premiumHandler = null!;
    [Inject] private readonly BuyMissingUnitsCommand buyMissingUnits = null!;
    [Inject] private readonly SpireBuyMissingUnitsCommand buyMissingUnitsInSpire = null!;
    [Inject] private readonly InstantProvinceBattleCommand fightProvinceBattle = null!;
    [Inject] private readonly InstantSpireBattleCommand fightSpireBattle = null!;
    [Inject] private readonly OpenDialogCommand openDialog = null!;

    /// <summary>
    /// Created anew by each UpdateUIWithData, which drops earlier choices. Signal handlers test
    /// encounter instead of this field, since both are set in the same call.
    /// </summary>
    private IArmyDeployer deployer = null!;
    private IEncounter? encounter;
    private IUnitOrigin? origin;
    /// <summary>
    /// Set just before a purchase is sent and cleared by EndPurchase. A squad is deployed
    /// automatically only if it is added between these two moments.
    /// </summary>
    private IUnitConfig? unitBeingBought;

    public void OnSuccess() => EndPurchase();

    public void OnError(IError error) => EndPurchase();

    protected override void UpdateUIWithData(IEncounter data)
    {
        encounter = data;
        deployer = new ArmyDeployer(army.GetSquadIterator(), squadSizes, data);
        ownSquadSize.Text = squadSizes.GetMaxSquadSize(data).AsFormattedAmount();
        Array.ForEach(armySlots, slot => slot.SetCallbacks(OnDeployClicked, ShowUnitInfo, BuyMissingUnits));
        Array.ForEach(deployedSquadViews, view => view.SetOnSquadClickedCallback(squad =>
        {
            deployer.RemoveDeployedSquad(squad);
            UpdateDeployment();
        }));
        fightButton.OverwriteOnClickListener(Fight);
        waveEnemies.Node.SetActive(data.IsWaveBattle);
        singleEnemy.Node.SetActive(!data.IsWaveBattle);
        if (data.IsWaveBattle)
            waveEnemies.SetWaves(data.Waves);
        else
            singleEnemy.SetEnemy(data.Enemy.Army, data.Enemy.SquadSize);

        var origins = army.GetOriginIdsFromAvailableUnits();
        // Null if no available unit has an origin. UpdateArmySlots then leaves all slots hidden.
        origin = origins.FirstOrDefault();
        buildingSwitchView.SetCallback(chosen =>
        {
            origin = chosen;
            UpdateDeployment();
        });
        buildingSwitchView.SetUnitOrigins(origins);
        UpdateDeployment();
    }

    [Inject]
    private void Initialize(
        ArmySquadAddedSignal squadAdded, HealingCostsUpdatedSignal healingCostsUpdated,
        TournamentEventEndedSignal tournamentEnded)
    {
        Subscribe(squadAdded, OnSquadAdded);
        Subscribe(healingCostsUpdated, UpdateArmySlots);
        Subscribe(tournamentEnded, () =>
        {
            if (encounter?.Type == EncounterType.TOURNAMENT)
                Close();
        });
    }

    /// <summary>
    /// Redraws the chosen squads and everything that depends on them, so it has to follow each
    /// change to the deployer or the origin. With two squads deployed, views 0 and 1 show them,
    /// view 2 shows the plus sign and later views are hidden. If the squads fill all views, no plus
    /// sign appears.
    /// </summary>
    private void UpdateDeployment()
    {
        var deployed = deployer.GetDeployedSquads();
        foreach (var (index, view) in deployedSquadViews.Index())
        {
            if (index < deployed.Count)
                view.SetSquad(deployed[index], squadSizes.GetSquadMaxUnits(deployed[index].UnitConfig, encounter));
            else if (index == deployed.Count)
                view.EnablePlusSign();
            else
                view.Hide();
        }

        UpdateArmySlots();
        fightButton.SetButtonActive(deployed.Count > 0);
        choiceHint.Node.SetActive(deployed.Count == 0);
    }

    private void UpdateArmySlots()
    {
        if (encounter is null)
            return;
        // Hiding everything first means that a slot stays hidden unless the loop below fills it,
        // for example after a switch to an origin with fewer squads.
        Array.ForEach(armySlots, slot => slot.Hide());
        if (origin is null)
            return;
        foreach (var squad in army.GetSquadsForOrigin(origin.Id))
        {
            var unit = squad.UnitConfig;
            if (armySlots.ElementAtOrDefault(unit.UnitClass.OrderIndex) is not { } slot)
            {
                Log.Warning($"Slot index {unit.UnitClass.OrderIndex} is higher then maximum alowed in the UI ");
                continue;
            }

            if (!deployer.HasUnitInInitalAvailableUnits(unit))
                continue;
            // Uses the deployer's squad and not the one from the army, because the deployer
            // accounts for what was chosen in this window.
            slot.SetSquad(deployer.GetAvailableSquad(unit), encounter);
            var canDeploy = deployer.CanDeployUnit(unit) && deployer.HasFreeSlots();
            // Deploying takes precedence over buying, so a price appears only on a squad that
            // cannot be deployed. If neither is possible, the slot stays visible but inactive and
            // has no price.
            var canBuy = !canDeploy && city.GetBarracks() is not null && deployer.CanBuySquad(unit) && army.IsResearched(unit);
            slot.SetState(isActive: canDeploy || canBuy, price: canBuy ? encounters.GetHealingCosts(unit) : null);
        }
    }

    private void OnDeployClicked(ISquad available)
    {
        var unit = available.UnitConfig;
        if (deployer.CanDeployUnit(unit))
        {
            // Caps the squad at the maximum for this encounter. With a maximum of 100, 250
            // available units give a squad of 100, and 60 give a squad of 60.
            deployer.DeploySquad(new Squad(unit, Math.Min(squadSizes.GetSquadMaxUnits(unit, encounter), available.UnitsNum)));
            UpdateDeployment();
        }
        else if (deployer.CanBuySquad(unit))
        {
            BuyMissingUnits(unit);
        }
    }

    private void ShowUnitInfo(IUnitConfig unit, Node target) => unitInfoTooltip.ShowTooltip(unit, target);

    private void BuyMissingUnits(IUnitConfig unit) => premiumHandler.Spend(
        encounters.GetHealingCosts(unit),
        () =>
        {
            // The spinner and the unit are set before the command runs, so that OnSquadAdded can
            // recognise the squad. Passing this window as the callback lets OnSuccess or OnError
            // undo both.
            blocker.ShowImmediate();
            unitBeingBought = unit;
            if (encounter!.Type == EncounterType.SPIRE)
                buyMissingUnitsInSpire.Execute(unit, encounter.Index, this);
            else
                buyMissingUnits.Execute(unit, encounter.CellPosition, this);
        },
        willQueryForResourceUpdate: true);

    // Deploys only units that were bought in this window. Units that the barracks finish in the meantime are not deployed.
    private void OnSquadAdded(ISquad squad)
    {
        if (encounter is null || squad.UnitConfig != unitBeingBought)
            return;
        deployer.AddPremiumBoughtSquad(squad);
        UpdateDeployment();
    }

    /// <summary>
    /// Runs after success and failure alike, so a failed purchase does not leave the window
    /// blocked.
    /// </summary>
    private void EndPurchase()
    {
        unitBeingBought = null;
        blocker.Hide();
    }

    private void Fight()
    {
        if (encounter is ISpireEncounter spire)
            fightSpireBattle.Execute(spire, deployer.GetDeployedSquads());
        else
            fightProvinceBattle.Execute(encounter!, deployer.GetDeployedSquads());
        // Opens without waiting for the answer. The battle command comes first because it clears
        // the old result and marks the encounter as waiting, and the result window reads both.
        openDialog.Execute(DialogConstants.EncounterBattleResult, (IEncounterSetter)encounter!);
        Close();
    }
}
