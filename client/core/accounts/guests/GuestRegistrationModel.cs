namespace Tessary.Client.Core.Accounts.Guests;

public sealed class GuestRegistrationModel : InvalidatableModel, IGuestRegistrationDataProvider, IGuestRegistrationDataSetter
{
    public bool ShouldLogoutAfterRegistering { get; set; }

    public override void Invalidate() => ShouldLogoutAfterRegistering = false;
}
