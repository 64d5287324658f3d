namespace Tessary.Client.Core.Accounts;

/// <summary>Starts, continues and ends the player's session.</summary>
public interface IAccountController
{
    /// <summary>Opens the first screen of the game.</summary>
    void Startup();

    /// <summary>Continues the saved market session. Without one, logs in with the saved login.</summary>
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

    /// <summary>Leaves the world: closes all windows, stops the world's coroutines and timers, and empties its models.</summary>
    void WorldLogout(bool switchToLoginScreen);

    void MasterLogout();
}
