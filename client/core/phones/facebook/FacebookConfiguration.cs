/*
 * Connects the Facebook commands to their controllers and chooses how a sign-in works. Two choices
 * are made independently: the kind of build decides which service is used, and the iOS version
 * decides which login runs on top of it. The controllers see only the interfaces, so they work the
 * same with any combination.
 */
using Tessary.Client.Core.Frame.Devices;

namespace Tessary.Client.Core.Phones.Facebook;

public sealed class RegularFacebookLogin(IFacebookService service) : IFacebookLogin
{
    public void Login(Action<FacebookLoginResult> resultCallback) =>
        service.LogInWithReadPermissions(FacebookController.Permissions, resultCallback);
}

public sealed class FacebookConfiguration : QuorConfigurationMapping
{
    protected override void BindSignals() => Signal<FacebookLoggedOutSignal>().FiredBy<FacebookController>();

    protected override void BindCommands()
    {
        Command<LoginToFacebookCommand>().To((FacebookController c) => c.AuthenticateToFacebook);
        Command<FacebookLogoutCommand>().To((FacebookController c) => c.FacebookLogout);
        Command<PlayWithFacebookCommand>().To((PlayWithFacebookController c) => c.PlayWithFacebook);
        Command<ConvertGuestToFacebookCommand>().To((PlayWithFacebookController c) => c.ConvertGuestToFacebookAccount);
        Command<RegisterWithFacebookCommand>().To((RegisterWithFacebookController c) => c.RegisterWithFacebook);
    }

    protected override void BindModels()
    {
        // Reading and writing have separate interfaces, so a class that only needs the token
        // cannot change it.
        Model<FacebookModel>().As<IFacebookModelDataProvider>().As<IFacebookModelSetter>();
        if (BuildDefines.IsDevelopment)
            Model<LocalSignInService>().As<IFacebookService>();
        else
            Model<DummyFacebookService>().As<IFacebookService>();
        Model<FacebookErrorPopup>().AsSelf();
        // RegularFacebookLogin keeps the interface's IsLimitedNonce, which returns false, so
        // FacebookController accepts only an access token from it.
        if (IosHelper.HasMinimumVersion(LimitedIosTrackingFacebookLogin.LIMITED_LOGIN_MIN_IOS_VERSION))
            Model<LimitedIosTrackingFacebookLogin>().As<IFacebookLogin>();
        else
            Model<RegularFacebookLogin>().As<IFacebookLogin>();
    }
}
