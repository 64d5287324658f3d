using Tessary.Client.Core.Accounts;

namespace Tessary.Client.Core.Frame.GameStates.Login;

/// <summary>Logs in with the saved administrator's token.</summary>
public sealed class AdminLoginGameState(IAccountController accountController) : AbstractLoginGameState(GameStateId.AdminLogin)
{
    public override IEnumerator Load()
    {
        yield return base.Load();
        accountController.PlayAsAdmin();
    }
}
