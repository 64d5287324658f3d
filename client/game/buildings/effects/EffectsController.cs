/*
 * Connects the server's effect messages to the models and drives the countdown. Server replies
 * replace the effects, sources or counters. From the Startup state on, a call every second
 * subtracts the elapsed time from the model, which asks for a refresh through RefreshEffects once
 * effects have expired.
 */
using Tessary.Api.Records;
using Tessary.Api.Services;

namespace Tessary.Client.Game.Buildings.Effects;

/// <summary>Stores the effects that the server sends, and counts down their remaining times.</summary>
public sealed class EffectsController(
    IEffectsModelSetters model,
    IEffectConfigModelSetters configSetters,
    IEffectConfigModelDataProvider configs,
    GameStateChangedSignal stateChanged,
    IEffectCounterModelManipulator counters) : QuorController
{
    private DelayedCall? oneSecondTick;
    /// <summary>
    /// The clock time up to which the remaining times have been reduced.
    /// </summary>
    private int lastTick;

    public void RefreshEffects() => MessageBus.SendBackendMessage(new RequestEffectsServiceRefresh());

    protected override void SubscribeToBus()
    {
        Subscribe(stateChanged, OnStateChanged);
        Subscribe<ResponseEffectsServiceUpdate>(HandleEffectsServiceGetUpdate);
        Subscribe<ResponseEffectsServiceGetAllSources>(reply => ParseSources(reply.ResponseData, configSetters.AddEffectSources));
        Subscribe<ResponseEffectsServiceUpdateSources>(reply => ParseSources(reply.ResponseData, configSetters.SetEffectSources));
        Subscribe<ResponseEffectsServiceUpdateCounters>(reply => counters.SetEffectCounter(reply.ResponseData));
    }

    protected override void Invalidate()
    {
        GameClock.RemoveDelayedCall(oneSecondTick);
        // Clearing the handle lets the next Startup state start a new timer.
        oneSecondTick = null;
    }

    private static void ParseSources(List<EffectSourceVO>? records, Action<List<EffectSource>> apply)
    {
        if (records is not null)
            apply(records.ConvertAll(record => new EffectSource(record.name, (float)record.value)));
    }

    private void HandleEffectsServiceGetUpdate(ResponseEffectsServiceUpdate response)
    {
        if (response.ResponseData is not { } records)
            return;

        // The new remaining times count from now. Keeping the old value would make the next tick
        // subtract time that passed before they arrived.
        lastTick = GameClock.TimeSinceStart;
        model.UpdateEffects(Effect.CreateAll(records, configs));
    }

    private void OnStateChanged(GameStateId state)
    {
        // A second timer would overwrite the handle of the first, which Invalidate could then no
        // longer stop.
        if (state != GameStateId.Startup || oneSecondTick is not null)
            return;

        lastTick = GameClock.TimeSinceStart;
        oneSecondTick = GameClock.OneSecondCall(OnTick);
    }

    private void OnTick()
    {
        // Measures the real time instead of assuming one second. If lastTick is 100 and a late
        // tick comes at 103, 3 is subtracted and lastTick becomes 103.
        var elapsed = GameClock.TimeSinceStart - lastTick;
        lastTick += elapsed;
        model.SubtractTime(elapsed);
    }
}
