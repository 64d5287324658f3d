namespace Tessary.Client.Game.Tutorial;

public sealed class TutorialModel : InvalidatableModel
{
    private const string PLAYER_TUTORIAL_FINISHED_PLAYER_PREFS_KEY_PREFIX = "PlayerHasFinishedTutorial_";

    /// <summary>Whether the server has confirmed the end of the tutorial during this login.</summary>
    public bool HasReceivedTutorialFinish { get; set; }

    public bool IsTutorialCurrentlyActive { get; set; }

    public bool WasTutorialActiveDuringSession { get; set; }

    /// <summary>Whether the server still has to confirm that the player has finished the tutorial. Saved on the device.</summary>
    public static bool GetHasRecentlyFinishedTutorial(string accountName, string? worldId) =>
        PlayerPrefsHelper.GetBool(KeyOf(accountName, worldId));

    public static void SetHasRecentlyFinishedTutorial(string accountName, string? worldId, bool value) =>
        PlayerPrefsHelper.SetBool(KeyOf(accountName, worldId), value);

    public override void Invalidate() => HasReceivedTutorialFinish = IsTutorialCurrentlyActive = false;

    private static string KeyOf(string accountName, string? worldId) =>
        $"{PLAYER_TUTORIAL_FINISHED_PLAYER_PREFS_KEY_PREFIX}{accountName}_{worldId}";
}
