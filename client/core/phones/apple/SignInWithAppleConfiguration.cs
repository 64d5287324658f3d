/*
 * Connects the two Apple commands to their controllers; a command's argument, a bool or a Race,
 * becomes the bound method's parameter.
 */
namespace Tessary.Client.Core.Phones.Apple;

public sealed class SignInWithAppleConfiguration : QuorConfigurationMapping
{
    protected override void BindCommands()
    {
        Command<PlayWithAppleCommand>().To((PlayWithAppleController c) => c.PlayWithApple);
        Command<RegisterWithAppleCommand>().To((RegisterWithAppleController c) => c.Register);
    }

    protected override void BindModels() => Model<AppleIdentity>().AsSelf();
}
