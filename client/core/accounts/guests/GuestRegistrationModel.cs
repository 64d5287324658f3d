/*
 * Holds one flag, whether to log the player out after registering, behind separate interfaces for
 * reading and writing. Invalidate sets it back to false.
 */
namespace Tessary.Client.Core.Accounts.Guests;

public interface IGuestRegistrationDataProvider
{
    bool ShouldLogoutAfterRegistering { get; }
}

public interface IGuestRegistrationDataSetter
{
    bool ShouldLogoutAfterRegistering { set; }
}

public sealed class GuestRegistrationModel : InvalidatableModel, IGuestRegistrationDataProvider, IGuestRegistrationDataSetter
{
    public bool ShouldLogoutAfterRegistering { get; set; }

    public override void Invalidate() => ShouldLogoutAfterRegistering = false;
}
