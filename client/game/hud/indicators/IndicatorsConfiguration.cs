namespace Tessary.Client.Game.Hud.Indicators;

[Place(58)]
public sealed class IndicatorsConfiguration : QuorConfigurationMapping
{
    protected override void BindSignals() => Signal<IndicatorsModelUpdatedSignal>().FiredBy<IndicatorsModel>();

    protected override void BindCommands()
    {
        Command<ClearIndicatorCommand>().To((IndicatorController c) => c.ClearIndicator);
        Command<ClearIndicatorGroupCommand>().To((IndicatorController c) => c.ClearIndicatorGroup);
    }

    protected override void BindModels()
    {
        Model<IndicatorsModel>().As<IIndicatorsModelGetters>().As<IIndicatorsModelSetters>(onlyFor: typeof(IndicatorController));
        Model<IndicatorDetector>().As<IIndicatorDetector>();
    }

    protected override void BindControllers() => Controller<IndicatorController>();
}
