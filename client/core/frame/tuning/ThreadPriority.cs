namespace Tessary.Client.Core.Frame.Tuning;

public enum LoadingPriority
{
    Low = 0,
    BelowNormal = 1,
    Normal = 2,
    High = 4,
}

/// <summary>
/// A priority for loading in the background: high until the player is in the game. The priority is only logged and has no other
/// effect.
/// </summary>
public sealed class ThreadPriority : SceneObjectWithSignalSubscriber
{
    public static LoadingPriority Current => Stage.Current.Get<State>().Priority;

    public static void SetPriority(LoadingPriority backgroundLoadingPriority)
    {
        if (Current == backgroundLoadingPriority)
            return;
        Stage.Current.Get<State>().Priority = backgroundLoadingPriority;
        TagLog.Log<Tags.Application.ThreadPriority>($"Setting priority to: {backgroundLoadingPriority}");
    }

    protected override void OnStart() => SetPriority(LoadingPriority.High);

    private static void OnGameStateChanged(GameStateId state) => SetPriority(
        state is GameStateId.Startup or GameStateId.Download or GameStateId.Login
            or GameStateId.Unknown or GameStateId.RaceSelection or GameStateId.AutomaticLogin
            ? LoadingPriority.High
            : LoadingPriority.Normal);

    [Inject]
    private void Initialize(GameStateChangedSignal gameStateChanged) =>
        Subscribe<GameStateId>(gameStateChanged, OnGameStateChanged);

    private sealed class State
    {
        public LoadingPriority Priority { get; set; } = LoadingPriority.BelowNormal;
    }
}
