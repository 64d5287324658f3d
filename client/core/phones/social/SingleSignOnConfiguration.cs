/*
 * Binds the login and logout commands to one controller, and the saved login and the sign-in
 * service to the interfaces that other classes ask for.
 */
using Tessary.Client.Core.Phones.SingleSignOn;

namespace Tessary.Client.Core.Phones.Social;

public sealed class SingleSignOnConfiguration : QuorConfigurationMapping
{
    protected override void BindCommands()
    {
        Command<SingleSignOnLoginCommand>().To((SingleSignOnController c) => c.AuthenticateWithProvider);
        Command<SingleSignOnLogoutCommand>().To((SingleSignOnController c) => c.Logout);
    }

    protected override void BindModels()
    {
        // One model stands behind both interfaces; the setter is bound only for the controller, so
        // other classes read the login but do not change it.
        Model<SingleSignOnModel>().As<ISingleSignOnDataProvider>()
            .As<ISingleSignOnModelSetter>(onlyFor: typeof(SingleSignOnController));
        Model<DummySsoService>().As<ISingleSignOnService>();
    }

    protected override void BindControllers() => Controller<SingleSignOnController>();
}
