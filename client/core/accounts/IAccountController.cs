namespace Tessary.Client.Core.Accounts;

/// <summary>Starts, continues and ends the player's session. Other controllers send the requests for that.</summary>
public interface IAccountController
{
    /// <summary>Picks the first game state.</summary>
    void Startup();

    /// <summary>Goes on with the saved market session, or else with the saved login.</summary>
    void ContinueSession();

    /// <summary>Logs in with the saved login and enters the last world.</summary>
    void Reauthenticate();

    void CreateNewPlaynowAccount();

    void PlayAsAdmin();

    /// <summary>
    /// Logs into the selected market. Name and password are ignored if the player is signed in with Facebook or Apple.
    /// </summary>
    /// <param name="continuePlaying">Whether to enter the last world afterwards.</param>
    void MasterLogin(string name, string password, bool continuePlaying);

    void WorldLogin(World? world);

    /// <summary>Ends the session: every window, routine and clock call ends, and every model is emptied.</summary>
    void WorldLogout(bool switchToLoginScreen);

    void MasterLogout();
}
