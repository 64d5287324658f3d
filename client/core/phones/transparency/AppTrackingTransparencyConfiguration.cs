/*
 * Wires up the request for tracking consent: the command leads to the controller, which fires one
 * signal for an answer and another if no prompt is shown.
 */
namespace Tessary.Client.Core.Phones.Transparency;

public sealed class AppTrackingTransparencyConfiguration : QuorConfigurationMapping
{
    protected override void BindSignals()
    {
        Signal<AppTrackingTransparencyClosedSignal>().FiredBy<AppTrackingTransparencyController>();
        Signal<AppTrackingTransparencyOpeningFailedSignal>().FiredBy<AppTrackingTransparencyController>();
    }

    protected override void BindCommands() => Command<RequestTrackingAuthorizationCommand>()
        .To((AppTrackingTransparencyController c) => c.RequestTrackingAuthorization);

    protected override void BindModels()
    {
        Model<TrackingPromptMock>().As<ITrackingPrompt>();
        Model<AppTrackingTransparencyService>().As<IAppTrackingTransparencyService>();
        Model<AppTrackingTransparencyModel>().As<IAppTrackingTransparencyDataProvider>()
            .As<IAppTrackingTransparencyManipulator>(onlyFor: typeof(AppTrackingTransparencyController));
    }

    /// <summary>
    /// Bound as IInitializable too, because the controller looks for a changed permission in
    /// Initialize and not in its constructor.
    /// </summary>
    protected override void BindControllers() => Controller<AppTrackingTransparencyController>().As<IInitializable>();
}
