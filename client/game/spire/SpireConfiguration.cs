/*
 * Wires the spire together: which signals exist, which method each command runs, and which
 * interfaces give access to the models. It also holds the controller that asks the server for a
 * running battle. Reading and writing are kept apart: getters are bound without a restriction,
 * setters only for SpireManipulator. Other classes change the stored state through
 * ISpireManipulator, which also raises the signals that views depend on.
 */
using Tessary.Api.Services;
using Tessary.Client.Game.Army.Battles;
using Tessary.Client.Game.City.Cameras;
using Tessary.Client.Game.Inventory.InstantItems;
using Tessary.Client.Game.Spire.Chests;
using Tessary.Client.Game.Spire.Map;
using Tessary.Client.Game.Spire.Negotiation;
using Tessary.Client.Game.Spire.Progress;

namespace Tessary.Client.Game.Spire;

/// <summary>Loads a battle that was still running when the player last left the game.</summary>
public sealed class SpireBattleController(IBattleResultModelManipulator results) : QuorController
{
    /// <summary>
    /// Only sends the request. The result arrives later through the subscription below, and
    /// SpireGameState waits for it while loading.
    /// </summary>
    public void GetSpireBattleState(int battleId) =>
        MessageBus.SendBackendMessage(new RequestSpireBattleServiceGetBattle(battleId));

    protected override void SubscribeToBus() =>
        Subscribe<ResponseSpireBattleServiceGetBattle>(reply => results.Update(reply.ResponseData));
}

public sealed class SpireConfiguration : QuorConfigurationMapping
{
    protected override void BindSignals()
    {
        Signal<SpireMapUpdatedSignal>().FiredBy<SpireManipulator>();
        // Has two sources: SpireManipulator fires it after storing map data, and SpireController
        // after storing a new state.
        Signal<SpireDataUpdatedSignal>();
        Signal<SpireEventStartedSignal>().FiredBy<SpireEventController>();
        Signal<SpireEventFinishedSignal>().FiredBy<SpireEventController>();
        // Fired by SpireManipulator when the set of chests differs, and by SpireController when a
        // chest could not be opened. Listeners must therefore cope with an unchanged set.
        Signal<SpireMysteryChestsChangedSignal>();
        Signal<NewSpireMysteryChestSpawnedSignal>().FiredBy<SpireManipulator>();
        Signal<SpireCharacterFinishedMovingSignal>();
        Signal<SpireGateOpenedSignal>().FiredBy<SpireManipulator>();
        Signal<SpirePointsArchiveUpdatedSignal>().FiredBy<SpireManipulator>();
        // Fired by SpireGameStateResumeBattleCallBack after it has opened the battle's result
        // dialog.
        Signal<SpireBattleResumedSignal>();
    }

    protected override void BindCommands()
    {
        Command<SpireGetDataCommand>().To((SpireController c) => c.GetSpireData);
        Command<SpireGetStateDataCommand>().To((SpireController c) => c.GetSpireStateData);
        Command<SpireGetEncounterCommand>().To((SpireController c) => c.GetEncounterData);
        // Runs the overload that takes the callback, while the plain command above runs the one
        // that passes an empty callback.
        Command<SpireGetEncounterWithCallbackCommand>().To((SpireController c) => c.GetEncounterData);
        Command<SpireOpenChestCommand>().To((SpireController c) => c.OpenChest);
        Command<SpireOpenMysteryChestCommand>().To((SpireController c) => c.OpenMysteryChest);
        Command<SpireInstantOpenGateCommand>().To((SpireController c) => c.InstantOpenGate);
        // Takes the same point id as the instant command above; the two differ only in the request
        // that SpireController sends.
        Command<SpireOpenGateCommand>().To((SpireController c) => c.OpenGate);
        Command<SpireUpdateArchivePointsCommand>().To((SpireController c) => c.UpdateArchivePoints);
        Command<SpireOpenGateTimeReductionCommand>().To((TimeReductionController c) => c.OpenWindowForSpireGate);
        Command<GetSpireBattleStateCommand>().To((SpireBattleController c) => c.GetSpireBattleState);
        Command<PanToSpireCityCommand>().To((ICityMapCameraController c) => c.PanToSpire);
    }

    protected override void BindModels()
    {
        Model<SpireDiplomacyPortraitGenerator>().As<ISpireDiplomacyPortraitGenerator>();
        Model<SpireSpriteResolver>().As<ISpireSpriteResolver>();
        // One model behind two interfaces. A class other than SpireManipulator that wrote to it
        // directly would skip the comparison of old and new data that decides which signals fire.
        Model<SpireModel>().As<ISpireGetter>().As<ISpireSetter>(onlyFor: typeof(SpireManipulator));
        Model<SpireMapPointModel>()
            .As<ISpireMapPointModelGetter>().As<ISpireMapPointModelSetter>(onlyFor: typeof(SpireManipulator));
        Model<SpireMapLevelModel>()
            .As<ISpireMapLevelModelGetter>().As<ISpireMapLevelModelSetter>(onlyFor: typeof(SpireManipulator));
        Model<SpireCrystalSetModel>()
            .As<ISpireCrystalSetModelGetter>().As<ISpireCrystalSetModelSetter>(onlyFor: typeof(SpireManipulator));
        // The way in for writers such as SpireController and SpireEventController, which cannot
        // get the setters themselves.
        Model<SpireManipulator>().As<ISpireManipulator>();
        Model<SpireDataProvider>().As<ISpireDataProvider>();
        Model<SpireCrystalModelDataProvider>().As<ISpireCrystalModelDataProvider>();
        Model<SpireMultiplayerDataProvider>().As<ISpireMultiplayerDataProvider>();
        Model<SpireCharacterHelper>().As<ISpireCharacterHelper>();
        Model<SpireCameraController>().As<ISpireCameraController>();
        Model<SpireRequestFactory>().As<ISpireRequestsFactory>();
        Model<MysteryChestReminderHandler>().As<IMysteryChestReminderHandler>();
    }

    protected override void BindControllers()
    {
        Controller<SpireController>();
        Controller<SpireChestRewardController>();
        Controller<SpireEventController>();
    }
}
