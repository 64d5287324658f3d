namespace Tessary.Client.Game.Spire.Progress;

/// <summary>One look of a crystal in the side panel.</summary>
public abstract class AbstractCrystalView : Component
{
    [Wired] private readonly Button button = null!;

    public void SetOnClick(Action onClick) => button.OnClick = onClick;

    public abstract void SetState(SpireCrystalState state, bool isNextCrystal);
}
