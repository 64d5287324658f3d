namespace Tessary.Client.Core.Accounts;

public interface IAccountController
{
    /// <summary>Picks the first game state.</summary>
    void Startup();

    void ContinueSession();

    void Reauthenticate();

    void PlayAsAdmin();
}
