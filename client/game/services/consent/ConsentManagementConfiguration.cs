/*
 * Wires up the consent feature: three commands lead to ConsentManagementController, which works on
 * the model and reaches the service through the facade.
 */
namespace Tessary.Client.Game.Services.Consent;

public sealed class ConsentManagementConfiguration : QuorConfigurationMapping
{
    protected override void BindCommands()
    {
        Command<InitializeConsentManagementCommand>().To((ConsentManagementController c) => c.InitializeConsentManagement);
        Command<OpenConsentManagementLayerCommand>().To((ConsentManagementController c) => c.OpenConsentManagementLayer);
        Command<OpenConsentManagementLayerBeforeVideoAdCommand>()
            .To((ConsentManagementController c) => c.OpenConsentManagementLayerBeforeVideoAd);
    }

    protected override void BindModels()
    {
        // With this binding each start ends in the error callback, so the ad network is not
        // started on phones.
        Model<ConsentServiceMock>().As<IConsentService>();
        Model<ConsentManagementSdkFacade>().As<IConsentManagementSdkFacade>();
        // The facade writes through the setters what the controller reads through the provider, so
        // both interfaces belong to one model.
        Model<ConsentManagementModel>().As<IConsentManagementDataProvider>().As<IConsentManagementModelSetters>();
    }

    protected override void BindControllers() => Controller<ConsentManagementController>();
}
