/*
 * Wires up the effect system: configs, active effects, counters, their signals and the controller
 * that talks to the server. Static data controllers fill the config models, while
 * EffectsController fills the models that depend on server messages. Write interfaces are mostly
 * bound for named classes, so other code reads through the data providers.
 */
using Tessary.Api.Records;
using Tessary.Client.Core.Content.StaticData;

namespace Tessary.Client.Game.Buildings.Effects;

public sealed class EffectStaticDataController(IEffectConfigModelSetters model)
    : StaticDataController<EffectConfigVO>(StaticDataConfiguration.EFFECT_CONFIGS)
{
    protected override void SetConfigModelInternal(List<EffectConfigVO> rows) => model.SetEffectConfigs(rows);

    /// <summary>
    /// The effect id, as text, is the key that matches a changed row to an existing one.
    /// </summary>
    protected override void PatchManifestDiffInternal(List<EffectConfigVO> voList, List<EffectConfigVO> diff) =>
        ApplyDiffAndIfNewAdd(voList, diff, row => $"{row.effectId}");
}

public sealed class EffectConfigurationMapping : QuorConfigurationMapping
{
    protected override void BindSignals()
    {
        Signal<EffectsModelUpdatedSignal>().FiredBy<EffectsModel>();
        Signal<EffectExpiredSignal>().FiredBy<EffectsModel>();
    }

    /// <summary>
    /// Lets EffectsModel ask for new effects by running the command, without depending on the
    /// controller, which itself depends on the model.
    /// </summary>
    protected override void BindCommands() => Command<RefreshEffectsCommand>().To((EffectsController c) => c.RefreshEffects);

    protected override void BindModels()
    {
        // EffectsController needs the setters too, because the effect sources arrive in server
        // messages and not with the static configs.
        Model<EffectConfigModel>()
            .As<IEffectConfigModelDataProvider>()
            .As<IEffectConfigModelSetters>(typeof(EffectStaticDataController), typeof(EffectsController))
            .FilledBy<EffectStaticDataController>();
        // The raw getters are bound for EffectModelDataProvider, so other classes query active
        // effects through IEffectsModelDataProvider.
        Model<EffectsModel>()
            .As<IEffectsModelGetters>(onlyFor: typeof(EffectModelDataProvider))
            .As<IEffectsModelSetters>(typeof(EffectsController), typeof(EffectsParser));
        Model<EffectModelDataProvider>().As<IEffectsModelDataProvider>();
        Model<EffectCounterModel>()
            .As<IEffectCounterDataProvider>().As<IEffectCounterModelManipulator>(onlyFor: typeof(EffectsController));
        Model<SubstitutedAwEffectsModel>()
            .As<ISubstitutedAwEffectsDataProvider>()
            .As<ISubstitutedAwEffectsSetter>(onlyFor: typeof(SubstitutedAwEffectsStaticDataController))
            .FilledBy<SubstitutedAwEffectsStaticDataController>();
    }

    protected override void BindControllers() => Controller<EffectsController>();
}
