using Tessary.Client.Core.Accounts;

namespace Tessary.Client.Core.Frame.GameStates.Login;

/// <summary>Logs in as an administrator, with the saved token.</summary>
public sealed class AdminLoginGameState(IAccountController accountController) : AbstractLoginGameState(GameStateId.AdminLogin)
{
    public override IEnumerator Load()
    {
        yield return base.Load();
        accountController.PlayAsAdmin();
    }
}
