namespace Tessary.Client.Game.Tutorial;

public sealed class TutorialModel : InvalidatableModel
{
    private const string PLAYER_TUTORIAL_FINISHED_PLAYER_PREFS_KEY_PREFIX = "PlayerHasFinishedTutorial_";

    /// <summary>The server has confirmed the end of the tutorial during this login.</summary>
    public bool HasReceivedTutorialFinish { get; set; }

    public bool IsTutorialCurrentlyActive { get; set; }

    public bool WasTutorialActiveDuringSession { get; set; }

    /// <summary>Whether the end was reported and is not confirmed yet; outlasts the program.</summary>
    public static bool GetHasRecentlyFinishedTutorial(string accountName, string? worldId) =>
        PlayerPrefsHelper.GetBool(KeyOf(accountName, worldId));

    public static void SetHasRecentlyFinishedTutorial(string accountName, string? worldId, bool value) =>
        PlayerPrefsHelper.SetBool(KeyOf(accountName, worldId), value);

    public override void Invalidate() => HasReceivedTutorialFinish = IsTutorialCurrentlyActive = false;

    private static string KeyOf(string accountName, string? worldId) =>
        $"{PLAYER_TUTORIAL_FINISHED_PLAYER_PREFS_KEY_PREFIX}{accountName}_{worldId}";
}
