using Tessary.Client.Core.Accounts.AbTests;
using Tessary.Client.Core.Accounts.Guests;
using Tessary.Client.Core.Accounts.Model;
using Tessary.Client.Core.Accounts.Screen;
using Tessary.Client.Core.Accounts.Session;
using Tessary.Client.Core.Accounts.Versions;

namespace Tessary.Client.Core.Accounts;

public sealed class LoginConfiguration : QuorConfigurationMapping
{
    protected override void BindSignals()
    {
        Signal<PlayerClickedRegisterButtonSignal>().FiredBy<LoginMediator>();
        Signal<PlayerLoggedOutOfMarketSuccessfully>().FiredBy<MasterLogoutController>();
        Signal<PlayerLoggedOutOfWorldSuccessfully>().FiredBy<WorldLogoutController>();
        Signal<PlayerLoggedIntoMarketSignal>().FiredBy<MarketModel>();
        Signal<PlayerLoggedIntoWorldSignal>().FiredBy<MarketModel>();
        Signal<PlayerMarketSelectedSignal>();
        Signal<ConnectedToMarketSignal>().FiredBy<MarketModel>();
        Signal<LogoutSignal>().FiredBy<SessionEnd>();
        Signal<AccountUserChangedSignal>().FiredBy<AccountModel>();
        Signal<AccountUserIdChangedSignal>().FiredBy<AccountModel>();
        Signal<AccountUserRegisteredSignal>().FiredBy<AccountModel>();
        Signal<PreLoginABTestAssignedSignal>();
        Signal<LoginFailedSignal>().FiredBy<LoginAttempt>();
    }

    protected override void BindCommands()
    {
        Command<SelectedMarketCommand>().To((AccountController c) => c.UpdateSelectedMarket);
        Command<RelogCommand>().To((AccountController c) => c.Relog);
        Command<ManualLogoutCommand>().To((AccountController c) => c.ManualLogout);
        Command<DoAdminTokenLoginCommand>().To((MasterAdminTokenLoginController c) => c.SendRequest);
        Command<DoMasterLoginCommand>().To((MasterLoginController c) => c.SendRequest);
        Command<DoMasterLogoutCommand>().To((MasterLogoutController c) => c.SendRequest);
        Command<ContinueSessionCommand>().To((MasterSessionValidationController c) => c.SendRequest);
        Command<DoWorldLoginCommand>().To((WorldLoginController c) => c.SendRequest);
        Command<DoWorldLogoutCommand>().To((WorldLogoutController c) => c.SendRequest);
        Command<DoPlayNowCommand>().To((PlayNowController c) => c.SendRequest);
        Command<CheckVersionCommand>().To((VersionController c) => c.CheckMarketVersion);
        Command<RegisterPreLoginAbTestCommand>().To((PreLoginABTestRegisterController c) => c.RegisterAllTests);
        Command<GuestFinishRegistrationCommand>().To((GuestRegistrationController c) => c.RegisterGuestComplete);
        Command<GuestStartFBRegistrationCommand>().To((GuestRegistrationController c) => c.StartRegistrationFB);
        Command<GuestResetRegistrationCommand>().To((GuestRegistrationController c) => c.FailRegistration);
        Command<GuestStartEmailRegistrationCommand>().To((GuestRegistrationController c) => c.StartRegistrationMail);
    }

    protected override void BindModels()
    {
        Model<MarketModel>().AsSelf(onlyFor: typeof(MarketModelDataProvider)).As<IMarketModelSetters>();
        Model<MarketModelDataProvider>().As<IMarketModelDataProvider>();
        Model<AccountModel>().As<IAccountModelSetter>().As<IAccountModelGetter>();
        Model<AccountModelDataProvider>().As<IAccountModelDataProvider>();
        Model<PreLoginABTestModel>().As<IPreLoginABTestModelGetter>().As<IPreLoginABTestModelSetter>();
        Model<PreLoginABTestDataProvider>().As<IPreLoginABTestDataProvider>();
        Model<PreLoginRegistrationDataManipulator>().As<IPreLoginRegistrationDataManipulator>();
        Model<GuestRegistrationModel>().As<IGuestRegistrationDataProvider>().As<IGuestRegistrationDataSetter>();
        Model<Splitmix64RandomHashService>().As<IRandomHashService>();
    }

    protected override void BindControllers()
    {
        Controller<AccountController>().As<IAccountController>();
        Controller<GuestRegistrationController>();
        Controller<VersionController>();
        LazyController<FirstScreen>();
        LazyController<FailureNotice>();
        LazyController<LoginAttempt>();
        LazyController<RememberedLogin>();
        LazyController<MasterLoginRouter>();
        LazyController<MarketChoice>();
        LazyController<SessionEnd>();
        LazyController<LoginActions>();
    }
}
