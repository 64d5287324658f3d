/*
 * Measures the time between the start of a battle and its result, and sends an event if it was
 * long. StartBattleTracking stores the encounter, squads and start time; SendBattleTracking takes
 * them back once a result exists. In between, the network signal marks the battle as interrupted.
 */
using Tessary.Client.Core.Accounts;
using Tessary.Client.Core.Frame.Devices;
using Tessary.Client.Core.Frame.Network;
using Tessary.Client.Game.Buildings.Entities;
using Tessary.Client.Game.Buildings.Wonders;
using Tessary.Client.Game.Social.Players;
using Tessary.Client.Game.WorldMap.Encounters;

namespace Tessary.Client.Game.Army.Battles;

/// <summary>Reports battles for which the server needed at least 10 seconds.</summary>
public sealed class BattleTrackingController(
    IOwnPlayerModelDataProvider ownPlayer,
    IMarketModelDataProvider markets,
    IBattleResultModelDataProvider battleResults,
    IAncientWondersDataProvider wonders,
    IDeviceInfoDataProvider device,
    INetworkConnection network,
    NetworkConnectionInterruptedSignal networkInterrupted) : QuorController
{
    /// <summary>
    /// In milliseconds, like the clock values it is compared with.
    /// </summary>
    private const int LONG_BATTLE_THRESHOLD = 10_000;

    private (IEncounter Encounter, IReadOnlyList<ISquad>? Units, long Start)? battle;
    private bool wasNetworkInterrupted;

    /// <param name="encounter">The encounter that is being fought.</param>
    /// <param name="playerUnits">The player's squads. Null for the second and later waves of a battle.</param>
    public void StartBattleTracking(IEncounter encounter, IReadOnlyList<ISquad>? playerUnits)
    {
        battle = (encounter, playerUnits, GameClock.TimeSinceStartMilliSec);
        // A battle that starts offline counts as interrupted from the beginning.
        wasNetworkInterrupted = !network.HasNetworkConnection;
    }

    public void SendBattleTracking()
    {
        // If there is no result yet, the stored battle is kept for a later call.
        if (battle is not { } fought || battleResults.GetBattleResult() is not { } result)
            return;
        // Cleared before the duration check, so each started battle is evaluated once at most,
        // even if it was short.
        battle = null;
        var duration = (int)(GameClock.TimeSinceStartMilliSec - fought.Start);
        if (duration < LONG_BATTLE_THRESHOLD)
            return;
        // CompletedWave counts from 1, so wave 3 is at index 2, and 0 is treated as the first
        // wave. If the encounter has no such wave, its Enemy is used.
        var wave = fought.Encounter.Waves.ElementAtOrDefault(Math.Max(result.CompletedWave - 1, 0)) ?? fought.Encounter.Enemy;
        EventTracking.LogCustomEvent(new LongBattleEventTracking(new LongBattleTrackingAttributes(
            device.GetDeviceInfo().DeviceManufacturer, device.GetDeviceInfo().DeviceModelIdentifier, markets.GetCurrentWorld(),
            ownPlayer.TechnologySectionIndex,
            [.. wonders.GetAncientWonders().Select(wonders.GetExistingAncientWonder).OfType<ICityEntity>()],
            fought.Units, wave.Army, duration, fought.Encounter.Type, result.BattleResult, wasNetworkInterrupted)));
    }

    protected override void SubscribeToBus() => Subscribe(networkInterrupted, _ => wasNetworkInterrupted = true);

    protected override void Invalidate() => battle = null;
}
