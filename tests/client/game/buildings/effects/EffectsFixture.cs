/*
 * Lets a test define effects, grant them and pass time, without a server that knows them.
 * DefineEffect puts a record into the client's config model and returns the config read back from
 * it; Grant and SendSource then deliver the matching responses as if they had been sent.
 * Countdowns run after StartCountdowns, and Tick moves them on.
 */
using Tessary.Api.Records;
using Tessary.Api.Services;
using Tessary.Client.Game.Buildings.Effects;
using Tessary.Client.Game.Buildings.Entities;

namespace Tessary.Client.Tests.Game;

/// <summary>A made-up city whose effects the test defines and grants.</summary>
public abstract class EffectsFixture : CityTest
{
    /// <summary>
    /// Grows with each grant, because an update replaces what the client had: sending just the
    /// newest effect would end the others.
    /// </summary>
    private readonly List<EffectVO> granted = [];
    /// <summary>
    /// Raised before use, so the first effect of a test has id 1 and tests can expect ids by order
    /// of definition.
    /// </summary>
    private int lastEffectId;

    protected IEffectsModelDataProvider Effects => Client.Get<IEffectsModelDataProvider>();
    protected IEffectConfigModelDataProvider EffectConfigs => Client.Get<IEffectConfigModelDataProvider>();

    /// <param name="value">Its number at level 1.</param>
    protected IEffectConfig DefineEffect(
        string action, double value, string modifier = "factor", Action<EffectConfigVO>? with = null)
    {
        var record = new EffectConfigVO { effectId = ++lastEffectId, action = action, modifier = modifier };
        record.values = new() { [1] = value };
        // Runs after the level 1 value is set, so the callback can add levels or replace the
        // value.
        with?.Invoke(record);
        Inner<EffectConfigModel>().SetEffectConfigs([record]);
        return EffectConfigs.GetEffectConfigById(record.effectId)!;
    }

    /// <summary>Has the server send all effects granted so far.</summary>
    protected void Grant(IEffectConfig config, ICityEntity? owner = null, int seconds = 0, string? type = null, int stage = 0)
    {
        granted.Add(new EffectVO
        {
            confId = config.Id,
            actionId = config.Action,
            level = 1,
            stage = stage,
            ownerId = owner?.Id.ToString(),
            remainingTime = seconds,
            type = type,
        });
        Receive(new ResponseEffectsServiceUpdate { ResponseData = granted });
    }

    protected void SendSource(string name, double value) =>
        Receive(new ResponseEffectsServiceUpdateSources { ResponseData = [new() { name = name, value = value }] });

    /// <summary>Starts the controllers' countdowns as the start-up state would, without running that state.</summary>
    protected void StartCountdowns() => Inner<GameStateChangedSignal.Trigger>().Fire(GameStateId.Startup);

    /// <summary>
    /// One second and then the frames that notice it, repeated, so that each second is counted down
    /// separately.
    /// </summary>
    protected void Tick(int times = 1)
    {
        for (var tick = 0; tick < times; tick++)
        {
            Wait(1);
            Client.Host.RunFrames();
        }
    }
}
