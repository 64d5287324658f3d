/*
 * Wires up the privacy feature: both commands lead to PrivacyController, and PrivacyModel fires
 * the signal for its updates.
 */
using Tessary.Client.Core.Accounts;

namespace Tessary.Client.Game.Services.Privacy;

public sealed class PrivacyConfiguration : QuorConfigurationMapping
{
    protected override void BindSignals() => Signal<PrivacyModelUpdatedSignal>().FiredBy<PrivacyModel>();

    protected override void BindCommands()
    {
        Command<SetAttributionTrackingEnabledCommand>().To((PrivacyController c) => c.SetAttributionTracking);
        Command<SetPlayerProfileEmailOptInCommand>().To((PrivacyController c) => c.SetPlayerProfileEmailOptIn);
    }

    /// <summary>
    /// Any class may read the model, but writing is limited to the two listed types. A new writer
    /// must be added to this list.
    /// </summary>
    protected override void BindModels() => Model<PrivacyModel>().As<IPrivacyDataProvider>()
        .As<IPrivacyModelSetter>(onlyFor: [typeof(PrivacyController), typeof(PrivacyStartupParser)]);

    protected override void BindControllers() => Controller<PrivacyController>();
}
