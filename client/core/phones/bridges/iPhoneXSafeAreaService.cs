namespace Tessary.Client.Core.Phones.Bridges;

/// <summary>
/// The edges of the screen that a notch makes unusable. A desktop has no notch, but can simulate one to test layouts.
/// </summary>
public static class iPhoneXSafeAreaService
{
    public const float NotchWidth = 90;

    private static readonly Edges Portrait = new(Left: 0, Top: 132, Right: 0, Bottom: 102);
    private static readonly Edges Landscape = new(Left: 132, Top: 0, Right: 132, Bottom: 63);

    public static void SimulateIsIPhoneX(bool simulate) => Stage.Current.Get<State>().IsSimulating = simulate;

    public static bool HasNotch() => Stage.Current.Get<State>().IsSimulating;

    public static float ScreenWidth() => Stage.Current.ScreenSize.X;

    public static float ScreenHeight() => Stage.Current.ScreenSize.Y;

    /// <summary>Returns the sizes of the unusable edges in pixels.</summary>
    /// <param name="isLandscape">If null, the screen's current shape decides.</param>
    public static Edges GetSafeArea(bool? isLandscape = null)
    {
        if (!HasNotch())
            return default;
        return isLandscape ?? ScreenWidth() > ScreenHeight() ? Landscape : Portrait;
    }

    private sealed class State
    {
        public bool IsSimulating { get; set; }
    }
}
